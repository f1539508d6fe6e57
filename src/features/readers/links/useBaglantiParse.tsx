/*
 * Turns a link into what a row needs: a picture or icon, one or two lines of text, and two flags
 * for the frame around them. The hook fetches the one text that is needed and leaves the rest to
 * parcala, a plain function, so the returned function can be called after an early return or in a
 * loop.
 */
import type { ReactNode } from 'react';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { useEkMetin } from '../../../lang/useEkMetin';
import { KitapResmi } from '../../../media/KitapResmi';
import type { Sayi } from '../../../records/degerler';
import type { RenkAdi } from '../../../ui/icon/ikonProps';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import type { Baglanti } from './baglanti';
import { baglantiYazisi } from './baglantiAdresi';
import { baglantiTuruBul } from './baglantiTurlerConfig';

export type BaglantiParseSonucu = {
  /** The picture, or the icon of the kind. */
  solRender: ReactNode;
  baslik: string;
  /**
   * Missing when there is one line, and possibly empty, so callers test it before drawing.
   */
  bilgi?: string;
  isYuvarlak: boolean;
  /**
   * True for a picture, which needs no coloured background; false for the icon of the kind.
   */
  isResim: boolean;
};

/**
 * The three icon settings have no effect on pictures, and isSmall has none on the icon.
 */
type Istek = {
  item: Baglanti;
  ikonFontSize?: number;
  ikonFontSizeForHeight?: number;
  ikonColor?: RenkAdi;
  isSmall?: boolean;
};

/**
 * The records decide and not the kind: the first of book, author and reader that has a picture
 * wins, then a post with a member, then the icon.
 */
function parcala({
  gonderiYazisi,
  item,
  ikonFontSize = 16,
  ikonFontSizeForHeight = 16,
  ikonColor = 'beyaz-gunduz',
  isSmall = false,
}: Istek & { gonderiYazisi: (id: Sayi) => string }): BaglantiParseSonucu {
  const { kitap, yazar, okur, gonderi, baslik } = item;
  // The width of a picture; the icon goes by its font size.
  const w = isSmall ? 24 : 32;
  // A title of the member's own takes the first line.
  const satirlar = (adi = '') => (baslik ? { baslik, bilgi: adi } : { baslik: adi });
  // A book without a picture falls through to the icon, and its text is then the link's value and
  // not the book's name. Authors and readers do the same.
  if (kitap?.resim) {
    const solRender = <KitapResmi r={kitap.resim} w={w} alt={kitap.adi} />;
    return { solRender, ...satirlar(kitap.adi), isResim: true, isYuvarlak: false };
  }
  if (yazar?.resim) {
    const solRender = <YazarResmi r={yazar.resim} w={w} alt={yazar.adi} />;
    return { solRender, ...satirlar(yazar.adi), isResim: true, isYuvarlak: false };
  }
  if (okur?.resim) {
    // The second line is kept for the user name, so a title of the member's own replaces the
    // reader's name here instead of pushing it down.
    return {
      solRender: <OkurResmi r={okur.resim} w={w} alt={okur.adi} />,
      baslik: baslik || okur.adi || '',
      bilgi: kadiYazisi(okur.kadi),
      isResim: true,
      isYuvarlak: true,
    };
  }
  // Unlike above, the member is enough: OkurResmi is drawn even if resim is empty.
  if (gonderi?.uye) {
    const solRender = <OkurResmi r={gonderi.uye.resim} w={w} alt={gonderi.uye.adi} />;
    return { solRender, ...satirlar(gonderiYazisi(gonderi.id)), isResim: true, isYuvarlak: true };
  }
  const { Ikon } = baglantiTuruBul(item.tur);
  return {
    solRender: (
      <Ikon fontSize={ikonFontSize} fontSizeForHeight={ikonFontSizeForHeight} color={ikonColor} />
    ),
    ...satirlar(baglantiYazisi(item)),
    isResim: false,
    isYuvarlak: true,
  };
}

/** Tells what is shown of a profile link. */
export function useBaglantiParse() {
  // This text is a function that takes the post's number.
  const gonderiYazisi = useEkMetin()('numaraliGonderi');
  return (istek: Istek) => parcala({ ...istek, gonderiYazisi });
}
