/*
 * Draws one store's offer as a row that is a single button: the store's picture, its title over
 * its domain, then the price over the buy label. That label is plain text, so a press anywhere on
 * the row does the same thing. All the data comes from the item, while the hooks supply the label
 * and turn the link into a press action.
 */
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkDis } from '../../../../links/useLinkDis';
import { Dugme } from '../../../../ui/Dugme';
import { IkonMtAlisverisBos } from '../../../../ui/icon/ikonlar';
import { OnayIkonu } from '../../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../../ui/Kap';
import { OkurResmi } from '../../../../ui/picture/OkurResmi';
import { Yazi } from '../../../../ui/Yazi';
import type { MagazaFiyati } from './magazaFiyati';

const RESIM = 32;
const YAZI = 14;

/** What one store asks; it opens the book's page there. */
export function Fiyat({ item }: { item: MagazaFiyati }) {
  const { satinAl } = useCeviri('ortak');
  const dis = useLinkDis();
  const { fiyat, link } = item;
  // The store may be null or absent. The empty object lets the reads below go through, so such a
  // row still shows its price, with the shopping icon for a picture.
  const magaza = item.magaza ?? {};
  const { profil, baslik, domain } = magaza;
  // The mark needs a profile as well, because the badge takes its approval from there. A store
  // with oneCikar set and a null profil gets a plain title and no badge.
  const oneCikanMi = !!magaza.oneCikar && !!profil;
  return (
    <Dugme
      className="flex-row items-center gap-3 rounded-2 border border-cizgi-thin ph-3 pv-2 active:bg-button-selected"
      onPress={link ? dis(link) : undefined}
    >
      {profil ? (
        <OkurResmi r={profil.resim} w={RESIM} alt={profil.adi} />
      ) : (
        <IkonMtAlisverisBos fontSize={16} />
      )}
      <Kap className="flex-1">
        <Kap className="flex-row items-center gap-1">
          <Yazi fontSize={YAZI} fb={oneCikanMi} className="shrink-1">
            {baslik}
          </Yazi>
          {oneCikanMi && <OnayIkonu onay={profil?.onay} fontSize={YAZI} />}
        </Kap>
        <Yazi silik tekSatir fontSize={YAZI}>
          {domain}
        </Yazi>
      </Kap>
      <Kap className="items-end">
        <Yazi fm tekSatir fontSize={YAZI}>
          {fiyat}
        </Yazi>
        <Yazi fb color="mavi" fontSize={YAZI}>
          {satinAl}
        </Yazi>
      </Kap>
    </Dugme>
  );
}
