/*
 * Draws a reader as a narrow card for a strip that runs sideways, with the follow button at the
 * bottom. The outer component drops readers that `resimAlaniYokMu` picks out and mounts the
 * reporter while `isOnEkran` is set. The memoised card gets the record alone, so coming on or off
 * screen does not redraw it.
 */
import { memo } from 'react';
import { kadiYazisi } from '../../base/kadiYazisi';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkOkurV2 } from '../../links/useLinkOkurV2';
import { kisaAd, resimAlaniYokMu } from '../../lists/kartKurallari';
import type { Okur } from '../../records/okur';
import { Dugme } from '../../ui/Dugme';
import { OkurOnayIkons } from '../../ui/icon/OkurOnayIkons';
import { Kap } from '../../ui/Kap';
import { OkurResmi } from '../../ui/picture/OkurResmi';
import { Yazi } from '../../ui/Yazi';
import { OkurListGoruldu } from './OkurListGoruldu';
import { OkurTakipButon } from './OkurTakipButon';

/**
 * The follow button stands outside the pressable area, so it is not part of the link to the
 * reader. Unlike in the row, a count of 0 is worded too: with no `ekBilgi` and no `okudu` the text
 * for 0 is shown.
 */
function OkurKartiHam({ veri }: { veri: Okur }) {
  const { x_kitap_okudu } = useCeviri('okurlar');
  const link = useLinkOkurV2(veri);
  const { adi, kadi, resim, ekBilgi, okudu } = veri;
  return (
    <Kap className="w-35 mr-2 rounded-4 overflow-hidden bg-button-hover pb-3 items-center">
      <Dugme className="w-full ph-2 pv-3 items-center active:opacity-75" onPress={link}>
        <Kap className="rounded-full bg-ana border border-cizgi-baskin overflow-hidden">
          <OkurResmi r={resim} w={100} alt={adi} />
        </Kap>
        <Kap className="h-16 w-full items-center pt-1">
          <Kap className="flex-row items-center max-h-10 overflow-hidden max-w-full">
            <Yazi tekSatir fm fontSize={13} className="shrink-1">
              {kisaAd(adi)}
            </Yazi>
            <OkurOnayIkons okur={veri} fontSize={13} />
          </Kap>
          <Yazi tekSatir silik fontSize={13} className="text-center">
            {kadiYazisi(kadi)}
          </Yazi>
          <Yazi tekSatir silik fontSize={11} className="mt-2">
            {ekBilgi || x_kitap_okudu(nu(okudu) || 0)}
          </Yazi>
        </Kap>
      </Dugme>
      <OkurTakipButon okur={veri} size="small" isGeriTakipEtYazisi={false} />
    </Kap>
  );
}
const OkurKarti = memo(OkurKartiHam);

/** A reader in a strip. */
export function OkurListDikey({ veri, isOnEkran }: { veri: Okur; isOnEkran?: boolean }) {
  // Leaves no gap in the strip, and nothing is reported for this reader.
  if (resimAlaniYokMu(veri)) return null;
  return (
    <Kap>
      {isOnEkran && <OkurListGoruldu key={veri.id} uye={veri} />}
      <OkurKarti veri={veri} />
    </Kap>
  );
}
