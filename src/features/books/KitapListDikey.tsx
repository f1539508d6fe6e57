/*
 * Draws one book as a narrow upright card: cover, shortened name, and a line with rating and extra
 * information. The whole card is a single button to the book's page. A list can mark one card as
 * chosen through either of two ids, which changes its background and indents its text.
 */
import { memo } from 'react';
import { metni } from '../../base/metni';
import { noktali } from '../../base/noktali';
import { nu } from '../../base/nu';
import { useLinkKitap } from '../../links/useLinkKitap';
import { kisaAd, resimAlaniYokMu } from '../../lists/kartKurallari';
import { KitapResmi } from '../../media/KitapResmi';
import type { Kitap } from '../../records/kitap';
import { Dugme } from '../../ui/Dugme';
import { IkonYildiz } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

type Props = {
  veri: Kitap;
  small?: boolean;
  seciliId?: string | number;
  seciliUstBaskiId?: string | number;
};

function KitapListDikeyHam({ veri, small, seciliId, seciliUstBaskiId }: Props) {
  const kitapLinki = useLinkKitap();
  // Comes after the hook so that the hook runs on every render.
  if (resimAlaniYokMu(veri)) return null;
  const { id, seo_adi, adi, resim, puan, ekBilgi, ustBaskiId } = veri;
  // Both sides go through nu, so '5' and 5 match. The first test in each pair keeps a missing id
  // from matching a missing choice. A card is also chosen when it shares its ustBaskiId with the
  // chosen one.
  const secili =
    (!!nu(id) && nu(seciliId) === nu(id)) ||
    (!!nu(ustBaskiId) && nu(ustBaskiId) === nu(seciliUstBaskiId));
  const puanYazisi = metni(puan);
  return (
    <Dugme
      className={`${small ? 'w-25 mr-2' : 'w-30 mr-4'} rounded-2 overflow-hidden active:opacity-75 ${secili ? 'bg-gri-v2' : 'bg-transparent'}`}
      onPress={kitapLinki({ id, seo_adi, kitap: veri })}
    >
      <KitapResmi r={resim} w={small ? 100 : 120} alt={adi} />
      <Kap className={`${small ? 'dr' : 'h-17'}${secili ? ' ph-2' : ''}`}>
        <Yazi tekSatir fm fontSize={small ? 12 : 13} className="mt-2">
          {kisaAd(adi)}
        </Yazi>
        <Kap className="flex-row items-center gap-1">
          {!!puanYazisi && <IkonYildiz silik fontSize={small ? 11 : 12} />}
          <Yazi tekSatir silik fontSize={small ? 11 : 12} className="shrink-1">
            {noktali(puanYazisi, ekBilgi)}
          </Yazi>
        </Kap>
      </Kap>
    </Dugme>
  );
}

/** A book in a strip. */
export const KitapListDikey = memo(KitapListDikeyHam);
