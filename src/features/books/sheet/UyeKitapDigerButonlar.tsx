/*
 * Offers three ways out of the sheet, each of which also closes it: writing a post about the book,
 * adding a quote from it, and going to the member's own quotes. The buttons are described in one
 * list and drawn by one loop, where the name of an entry serves as its key and as the key of its
 * text.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import { kitap_site_link } from '../../../links/routes/kitap_site_link';
import { useLinkAlintiEkle } from '../../../links/useLinkAlintiEkle';
import { useLinkIletiEkle } from '../../../links/useLinkIletiEkle';
import { useLinkKitap } from '../../../links/useLinkKitap';
import type { Kitap } from '../../../records/kitap';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtEkle, IkonV3AlintiBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';

type Props = { kitap?: Kitap; setHiddenVisible: () => void };

/** Starts a post about the book or a quote from it, and shows the member's own quotes. */
export function UyeKitapDigerButonlar({ kitap, setHiddenVisible }: Props) {
  const ek = useEkMetin();
  const iletiEkle = useLinkIletiEkle();
  const alintiEkle = useLinkAlintiEkle();
  const kitapLinki = useLinkKitap();
  // The book may be absent; id and seo_adi are then undefined instead of the destructuring
  // throwing.
  const { id, seo_adi } = kitap ?? {};
  // Closes the sheet through onPressEk, since the link brings its own press handler; the other two
  // buttons close it in their own handlers.
  const alintilarim = kitapLinki({
    seo_adi,
    id,
    kitap,
    bolum: 'alintilar',
    s: 'benimkiler',
    onPressEk: setHiddenVisible,
  });
  // The const assertion keeps each ad a literal type, so the text lookup below gets exact keys and
  // not just any string.
  const butonlar = [
    {
      ad: 'iletiYaz',
      Ikon: IkonMtEkle,
      onPress: () => {
        // The space at the end keeps the member's first word from running into the link.
        iletiEkle({ ileti: `${kitap_site_link({ kitap })} ` });
        setHiddenVisible();
      },
    },
    {
      ad: 'alintiYaz',
      Ikon: IkonMtEkle,
      onPress: () => {
        alintiEkle({ kitapId: id });
        setHiddenVisible();
      },
    },
    { ad: 'alintilarim', Ikon: IkonV3AlintiBos, onPress: alintilarim },
  ] as const;
  return (
    <Kap className="flex-row flex-wrap gap-2">
      {butonlar.map(({ ad, Ikon, onPress }) => (
        <ButonWithIkon
          key={ad}
          // Small phones have room for the three side by side, too.
          className="grow-1 ph-2"
          size="small-medium"
          variant="mavi-cizgi"
          Ikon={Ikon}
          ikonFontSize={20}
          onPress={onPress}
        >
          {ek(ad)}
        </ButonWithIkon>
      ))}
    </Kap>
  );
}
