/*
 * Chooses the title and description of a list page. A getter takes the sort labels and text
 * functions of its list from the translations, and bolumSeo picks one of four text functions by
 * two questions: is the sort the default one, and is there a subject? getOkurlarSeo makes the
 * choice itself, because its texts have another shape.
 */
import { metin_buyut_ilkHarfler } from '../../lang/metin_buyut_ilkHarfler';
import type { useCeviri } from '../../lang/useCeviri';
import { yaziKucult } from '../../lang/yaziKucult';

/**
 * Type of the 'seo' translations, taken from the hook so that it follows the table.
 */
type SeoTablosu = ReturnType<typeof useCeviri<'seo'>>;
export type SeoSonucu = { title: string; aciklama: string };
export type SeoIstegi = {
  baslik?: string | null;
  sirala?: string;
  varsayilanSiralama?: string;
  ceviri: SeoTablosu;
  dil: string;
};
/**
 * The four texts a list must have for bolumSeo. The label comes in three forms: as written, then
 * recased by metin_buyut_ilkHarfler as `cumle`, then lowered as `kucuk`. The subject, where there
 * is one, stands second.
 */
type Metinler = {
  default: () => SeoSonucu;
  withSubject: (konu: string) => SeoSonucu;
  withSort: (etiket: string, cumle: string, kucuk: string) => SeoSonucu;
  withSortAndSubject: (etiket: string, konu: string, cumle: string, kucuk: string) => SeoSonucu;
};

/**
 * Looks up the label of a sort and returns it in the three forms that the texts use, in a fixed
 * order that callers destructure by position.
 */
function etiketler(siralamalar: object, sirala: string | undefined, dil: string) {
  // Object.hasOwn keeps inherited names out: a sort of 'constructor' finds no label. An unknown or
  // missing sort gives '' and doesn't throw, so the text is then built around an empty label.
  const etiket = String(
    sirala && Object.hasOwn(siralamalar, sirala)
      ? (siralamalar as Record<string, string>)[sirala]
      : '',
  );
  const cumle = String(metin_buyut_ilkHarfler(etiket, dil, true));
  return [etiket, cumle, String(yaziKucult(etiket))] as const;
}

/** Names a list by its section, its subject and the chosen sort. */
export function bolumSeo(istek: SeoIstegi, siralamalar: object, metinler: Metinler): SeoSonucu {
  const { baslik, sirala, varsayilanSiralama, dil } = istek;
  // A plain comparison, so a missing sort counts as the default only when the default is missing
  // too. No label is looked up on this path.
  if (sirala === varsayilanSiralama) {
    return baslik ? metinler.withSubject(baslik) : metinler.default();
  }
  const [etiket, cumle, kucuk] = etiketler(siralamalar, sirala, dil);
  // An empty or null `baslik` counts as no subject. With a sort and the subject 'X',
  // withSortAndSubject gets the label, 'X', then the two other forms.
  return baslik
    ? metinler.withSortAndSubject(etiket, baslik, cumle, kucuk)
    : metinler.withSort(etiket, cumle, kucuk);
}

export const getCevirmenlerSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.cevirmenler, seoMetinleri.cevirmenler);
};
/**
 * Quotes have texts of their own but take their sort labels from `gonderiler`, as do `iletiler`,
 * `incelemeler` and `videolar`. A label changed there changes all four.
 */
export const getAlintilarSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.gonderiler, seoMetinleri.alintilar);
};
export const getDergilerSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.dergiler, seoMetinleri.dergiler);
};
export const getHikayelerSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.hikayeler, seoMetinleri.hikayeler);
};
export const getIletilerSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.gonderiler, seoMetinleri.iletiler);
};
export const getIncelemelerSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.gonderiler, seoMetinleri.incelemeler);
};
export const getVideolarSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.gonderiler, seoMetinleri.videolar);
};
export const getKitaplarSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.kitaplar, seoMetinleri.kitaplar);
};
export const getYazarlarSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.yazarlar, seoMetinleri.yazarlar);
};
export const getKonularSeo = (istek: SeoIstegi) => {
  const { siralamalar, seoMetinleri } = istek.ceviri;
  return bolumSeo(istek, siralamalar.konular, seoMetinleri.konular);
};

/**
 * The readers' list has two texts, not four, and both take the subject themselves. That is why it
 * can't go through bolumSeo.
 */
export function getOkurlarSeo(istek: SeoIstegi): SeoSonucu {
  const { baslik, sirala, varsayilanSiralama, ceviri, dil } = istek;
  const metinler = ceviri.seoMetinleri.okurlar;
  // A missing subject becomes '', so the text function has to cope with an empty one.
  if (sirala === varsayilanSiralama) return metinler.default(baslik ?? '');
  // The lowered form is left out, since this withSort takes the label, the subject and `cumle` in
  // that order.
  const [etiket, cumle] = etiketler(ceviri.siralamalar.okurlar, sirala, dil);
  return metinler.withSort(etiket, baslik || '', cumle);
}
