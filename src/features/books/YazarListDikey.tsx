/*
 * Draws one author as an upright card: a picture, a shortened name and one line of detail, all
 * inside a single button to the author's page. The text area has a fixed height, so cards in a
 * strip line up whether a name takes one line or two.
 */
import { memo } from 'react';
import { noktali } from '../../base/noktali';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkYazar } from '../../links/useLinkYazar';
import { kisaAd, resimAlaniYokMu } from '../../lists/kartKurallari';
import type { Yazar } from '../../records/yazar';
import { Dugme } from '../../ui/Dugme';
import { Kap } from '../../ui/Kap';
import { YazarResmi } from '../../ui/picture/YazarResmi';
import { Yazi } from '../../ui/Yazi';

function YazarListDikeyHam({ veri }: { veri: Yazar }) {
  const { okunmaEtiketi } = useCeviri('yazarlar');
  const { numberToWords } = useCeviri('ortak');
  const yazarLinki = useLinkYazar();
  // Placed after the hooks, which must run on every render.
  if (resimAlaniYokMu(veri)) return null;
  const { adi, resim, turlerAdi, okudu, ekBilgi } = veri;
  // A count of 0 is written out; null, undefined and the empty string give false, which noktali
  // receives as a part to join. ekBilgi, when present, replaces the whole joined line, this count
  // included.
  const okunma = (okudu ?? '') !== '' && `${numberToWords(nu(okudu))} ${okunmaEtiketi}`;
  return (
    <Dugme className="w-35 mr-4 active:opacity-75" onPress={yazarLinki({ yazar: veri })}>
      <YazarResmi r={resim} w={140} alt={adi} />
      <Kap className="h-16">
        <Kap className="max-h-11_25 overflow-hidden">
          <Yazi fm fontSize={13} className="mt-2">
            {kisaAd(adi)}
          </Yazi>
        </Kap>
        <Yazi tekSatir silik fontSize={12} className="mt-1">
          {ekBilgi || noktali(turlerAdi, okunma)}
        </Yazi>
      </Kap>
    </Dugme>
  );
}

/** An author in a strip. */
export const YazarListDikey = memo(YazarListDikeyHam);
