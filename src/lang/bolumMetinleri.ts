import type { Deger } from './CeviriTablosu';

type Sayfa = { title: string; aciklama: string };
type Bolum = {
  sayfa: (title: string) => Sayfa;
  siraliSayfa?: (title: string) => Sayfa;
  /** "Kitaplar" */
  ad: string;
  /** "Kitapları", after a subject. */
  iyelikli: string;
  siraliAd?: string;
  konuluAd?: string;
};

/** Titles and descriptions of one kind of list, by subject and sort. */
export function bolumMetinleri(bolum: Bolum) {
  const { sayfa, siraliSayfa = sayfa, ad, iyelikli, siraliAd = ad, konuluAd = iyelikli } = bolum;
  return {
    default: () => sayfa(ad),
    withSubject: (konu: Deger) => sayfa(`${konu} ${konuluAd}`),
    withSort: (etiket: Deger, _cumle: Deger, _kucuk: Deger) => siraliSayfa(`${etiket} ${siraliAd}`),
    withSortAndSubject: (etiket: Deger, konu: Deger, _cumle: Deger, _kucuk: Deger) =>
      sayfa(`${etiket} ${konu} ${iyelikli}`),
  };
}
