/*
 * Draws the button that follows the first links in a profile and hands the reader's links to
 * Baglantilar, which calls the button back with the function that opens it.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { Dugme } from '../../../ui/Dugme';
import { IkonLink } from '../../../ui/icon/ikonlar';
import { Yazi } from '../../../ui/Yazi';
import { okurBlgiItemFntSize, okurBlgiItemIkonFntSize } from '../profile/header/okurBilgiOlculeri';
import type { ProfilOkuru } from '../profile/profilOkuru';
import { Baglantilar } from './Baglantilar';

/**
 * The number goes into the button's text and nowhere else. BaglantilarProfil passes the count of
 * links it left out, so a reader with five links gives 2 here.
 */
type Props = { okur: ProfilOkuru; toplamBaglantiSayisi: Sayi };

/** Opens all links of a reader. */
export function BaglantilarProfilModal({ okur, toplamBaglantiSayisi }: Props) {
  const { baglantilarProfilModal } = useCeviri('okurlar');
  // The list is passed with its headings, which BaglantilarProfil filters out for its own row and
  // its count.
  return (
    <Baglantilar
      liste={doluOgeler(okur.baglantilar)}
      uyeId={okur.id}
      buton={({ setVisible }) => (
        <Dugme
          className="flex-row items-center gap-1 active:opacity-50__i"
          hitSlop={{ top: 12, bottom: 12 }}
          onPress={setVisible}
        >
          <IkonLink
            silik
            fontSize={okurBlgiItemIkonFntSize}
            fontSizeForHeight={okurBlgiItemFntSize}
          />
          <Yazi fb silik fontSize={okurBlgiItemFntSize}>
            {baglantilarProfilModal(toplamBaglantiSayisi)}
          </Yazi>
        </Dugme>
      )}
    />
  );
}
