/*
 * Decides whether a list row gets a network ad, and ties the view to the row's record. Members
 * without ads, rows without a record and platforms without the network get nothing.
 */
import { reklamAgi } from '../../device/system/reklamAgi';
import { AdmobBase } from './AdmobBase';
import { type DisReklamVeri, reklamAnahtari } from './disReklamVeri';
import { ReklamYeri } from './ReklamYeri';
import { useIsNoReklamSayfasi } from './useIsNoReklamSayfasi';
import { useReklamUyesi } from './useReklamUyesi';
import { useSayfaAyarlari } from './useSayfaAyarlari';

type Props = { veri?: DisReklamVeri; nativeHidden?: boolean };

/** The place of an ad of the network in a list. */
export function DisReklam({ veri, nativeHidden = false }: Props) {
  const uye = useReklamUyesi();
  const reklamsizMi = useIsNoReklamSayfasi();
  const { noDisReklam } = useSayfaAyarlari();
  // 'bekle' passes on purpose: AdmobBase then holds the room while the member's state is unknown.
  if (uye === 'reklamsiz' || !veri || nativeHidden || noDisReklam || !reklamAgi.varMi) return null;
  // A new key remounts all below it, so the failure of one ad does not carry over to the next.
  return (
    <ReklamYeri key={reklamAnahtari(veri)} dolu={!reklamsizMi}>
      <AdmobBase veri={veri} bekle={uye === 'bekle'} />
    </ReklamYeri>
  );
}
