import { ReklamAlani } from '../../device/ReklamAlani';
import { useUyeSec } from '../../state/useUyeBilgileri';
import { Kap } from '../../ui/Kap';
import { useIsNoReklamSayfasi } from './useIsNoReklamSayfasi';

export type DisReklamVeri = { boyut?: string; id?: string | number };
type Props = { veri?: DisReklamVeri; nativeHidden?: boolean };

/** The place of an ad of the network in a list. */
export function DisReklam({ veri, nativeHidden }: Props) {
  const premium = useUyeSec(({ uye }) => !!uye.premium);
  const reklamsizMi = useIsNoReklamSayfasi();
  if (premium || reklamsizMi || !veri || nativeHidden) return null;
  const buyukMu = veri.boyut === 'mediumRectangle';
  return (
    <Kap className="w-full items-center">
      <ReklamAlani id={veri.id} width={buyukMu ? 300 : 320} height={buyukMu ? 250 : 100} />
    </Kap>
  );
}
