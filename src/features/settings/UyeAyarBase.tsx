/*
 * Stacks a setting's title, its choice and its note, leaving out those that the row lacks.
 */
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import UyeAyar, { type UyeAyarKaydi } from './UyeAyar';

/**
 * The inner veri is the setting itself; a row without it is just text.
 */
export type UyeAyarSatiri = { baslik?: string; bilgi?: string; veri?: UyeAyarKaydi | null };

/** One setting with its title and its note. */
export const UyeAyarBase = ({ veri: { baslik, bilgi, veri } }: { veri: UyeAyarSatiri }) => (
  <Kap className="ph-4 pv-3 gap-2 border-b border-cizgi items-start">
    {!!baslik && <Yazi fm>{baslik}</Yazi>}
    {veri && <UyeAyar veri={veri} />}
    {!!bilgi && (
      <Yazi silik fontSize={14}>
        {bilgi}
      </Yazi>
    )}
  </Kap>
);
