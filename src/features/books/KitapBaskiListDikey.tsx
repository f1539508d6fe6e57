/*
 * Draws one edition as a narrow card of cover, name, read count and a line on publisher, edition
 * and pages, and links to that edition. The card whose id matches seciliId gets a background and
 * side padding. Through memo it is drawn again only when its props, or state that its hooks
 * follow, change.
 */
import { memo } from 'react';
import { metni } from '../../base/metni';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkKitap } from '../../links/useLinkKitap';
import { resimAlaniYokMu } from '../../lists/kartKurallari';
import { KitapResmi } from '../../media/KitapResmi';
import type { Kitap } from '../../records/kitap';
import { Dugme } from '../../ui/Dugme';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

type Props = { veri: Kitap; seciliId?: string | number; isSmall?: boolean };

function KitapBaskiListDikeyHam({ veri, seciliId }: Props) {
  const { okunma, sayfaKisaltma, numberToWords } = useCeviri('ortak');
  const kitapLinki = useLinkKitap();
  // The hooks stand above this return because they must run in the same order on each render.
  if (resimAlaniYokMu(veri)) return null;
  const { id, seo_adi, adi, resim, baskiBilgileriArray: baski } = veri;
  // Without edition details this line and the read count stay empty; details without a page count
  // show 0 pages.
  const baskiYazisi =
    baski &&
    `${metni(baski.yayinevi)} · ${metni(baski.baskiYazi)} · ${nu(baski.sayfaSayisi) || 0} ${sayfaKisaltma}`;
  // Both ids go through nu, so '12' and 12 match. The first test keeps a card without a usable id
  // from counting as selected when seciliId is missing too.
  const secili = !!nu(id) && nu(seciliId) === nu(id);
  return (
    <Dugme
      className={`w-20 mr-2 rounded-2 overflow-hidden active:opacity-75 ${secili ? 'bg-gri-v2' : 'bg-transparent'}`}
      onPress={kitapLinki({ id, seo_adi, kitap: veri })}
    >
      <KitapResmi r={resim} w={80} alt={adi} />
      <Kap className={secili ? 'ph-2' : 'dr'}>
        <Yazi tekSatir fontSize={11}>
          {adi}
        </Yazi>
        <Yazi tekSatir silik fontSize={11}>
          {baski && `${numberToWords(nu(baski.okunmaSayisi))} ${okunma}`}
        </Yazi>
        <Kap className="h-12">
          <Yazi fontSize={10} satirSayisi={3}>
            {baskiYazisi}
          </Yazi>
        </Kap>
      </Kap>
    </Dugme>
  );
}

/** One edition in the strip of a book's editions. */
export const KitapBaskiListDikey = memo(KitapBaskiListDikeyHam);
