/*
 * Turns the record of an edition into pairs of label and text, in a fixed order and without the
 * facts that are empty. The labels come from the current language, and a missing edition is read
 * as an empty record.
 */
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import type { BaskiBilgileri } from '../../../records/kitap';

export type BaskiBilgisiKaydi = { baslik: string; deger: string };

export const useDilBaskiBilgileri = () => useCeviri('kitaplar').basimBilgileri;

/** Turns what is known of an edition into labelled facts. */
export function useBaskiBilgileriParse() {
  const m = useDilBaskiBilgileri();
  const { numberToWords } = useCeviri('ortak');
  return useNonReactiveCallback((baski?: BaskiBilgileri | null) => {
    const b = baski ?? {};
    // A count of zero becomes an empty text, which the filter below then drops.
    const sayi = (deger: unknown) => (nu(deger) ? numberToWords(nu(deger)) : '');
    const hepsi: [string, unknown][] = [
      [m.okunma, sayi(b.okunmaSayisi)],
      [m.inceleme, sayi(b.incelemeSayisi)],
      [m.alinti, sayi(b.alintiSayisi)],
      [m.yayinevi, b.yayinevi],
      [m.baski, b.baskiYazi],
      [m.sayfaSayisi, b.sayfaSayisi],
      [m.tahminiOkumaSuresi, b.tahminiSure],
      [m.ilkBaski, b.ilkBaskiYazi],
      [m.ulke, b.ulke?.baslik],
      [m.dil, b.dil?.baslik],
      [m.isbn, b.isbn],
      [m.format, b.format?.baslik],
    ];
    // An empty array removes the fact and leaves the others in order. A `sayfaSayisi` of '0'
    // disappears, while '320' stays as a pair with its label.
    const bilgiler: BaskiBilgisiKaydi[] = hepsi.flatMap(([baslik, deger]) =>
      ['', '0'].includes(metni(deger)) ? [] : [{ baslik, deger: metni(deger) }],
    );
    return { bilgiler };
  });
}
