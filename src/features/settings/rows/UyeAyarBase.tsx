import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import UyeAyar, { type UyeAyarKaydi } from '../UyeAyar';

/** A setting as the service describes it. */
export type UyeAyarSatiri = { baslik?: string; bilgi?: string; veri?: UyeAyarKaydi };

type Props = { veri: UyeAyarSatiri; soruldu?: number };

/** One setting with its title, its answer and its note. */
export const UyeAyarBase = ({ veri: { baslik, bilgi, veri }, soruldu }: Props) => (
  <Kap className="border-b border-cizgi p-4 gap-2">
    {!!baslik && <Yazi fm>{baslik}</Yazi>}
    {!!veri && (
      <Kap className="self-start max-w-full">
        <UyeAyar veri={veri} soruldu={soruldu} />
      </Kap>
    )}
    {!!bilgi && (
      <Yazi silik fontSize={14}>
        {bilgi}
      </Yazi>
    )}
  </Kap>
);
