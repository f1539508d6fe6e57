/*
 * Defines what is known of a book and turns its edition facts into text in two forms, a single
 * summary line and a list of label and value pairs. Both forms take their labels from the caller,
 * give an empty result when the edition has no adi, and share one rule for the first edition's
 * date.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { doluYazi } from '../../../../base/doluYazi';
import { metni } from '../../../../base/metni';
import { noktali } from '../../../../base/noktali';
import type { Sayi } from '../../../../records/degerler';
import type { BaskiBilgileri, Kitap } from '../../../../records/kitap';
import type { MetinParse } from '../../../../records/metinParse';
import type { IcerikSiralamasi } from '../../../../ui/IcerikSiralamalari';

export type KitapTuru = { adi?: string; seo_adi?: string };

/** What is known of a book. */
export type Hakkinda = {
  bilgiParse?: MetinParse;
  baskiBilgileri?: BaskiBilgileri & {
    adi?: string;
    orijinalAdi?: string;
    orijinalDil?: { baslik?: string };
    orijinalUlke?: { baslik?: string };
  };
  kidDizi?: KitapTuru[];
  /**
   * The orders are carried in this record but take no part in the two text forms below.
   */
  siralamalar?: IcerikSiralamasi[];
  digerBaskilar?: Kitap[];
};

type Adlar = Record<
  | 'tahminiOkumaSuresi'
  | 'sayfaSayisi'
  | 'baski'
  | 'ilkBaski'
  | 'yayinevi'
  | 'orijinalAdi'
  | 'orijinalDil'
  | 'orijinalUlke'
  | 'isbn'
  | 'ulke'
  | 'dil'
  | 'format'
  | 'sayfa'
  | 'digerBaski',
  string
>;
type Satir = [baslik: string, deger: string];

/**
 * A first date equal to this edition's date adds nothing, so it becomes undefined and is left out:
 * '2020' with '2020' gives none, '2020' with '1925' gives '1925'.
 */
const ilkTarih = ({ ilkBaskiYazi, baskiYazi }: BaskiBilgileri) =>
  ilkBaskiYazi === baskiYazi ? undefined : ilkBaskiYazi;

/** The facts of an edition in one line. */
export function bilgiOzeti({ baskiBilgileri, digerBaskilar }: Hakkinda, adlar: Adlar): string {
  if (!baskiBilgileri?.adi) return '';
  const { sayfaSayisi, tahminiSure, yayinevi } = baskiBilgileri;
  const baskiSayisi = doluOgeler(digerBaskilar).length;
  // Empty without a page count, which makes the next step fall back to the reading time alone.
  const sayfalar = doluYazi`${sayfaSayisi} ${adlar.sayfa}`;
  // With 320 pages and '9 saat' the first part is '320 sayfa (9 saat)'; without pages it is '9
  // saat'. Parts without a value are passed as empty or false and get no separator.
  return noktali(
    sayfalar ? sayfalar + doluYazi` (${tahminiSure})` : tahminiSure,
    yayinevi,
    doluYazi`${adlar.ilkBaski}: ${ilkTarih(baskiBilgileri)}`,
    baskiSayisi > 0 && `+${baskiSayisi} ${adlar.digerBaski}`,
  );
}

/** The same, a line each. */
export function bilgiSatirlari({ baskiBilgileri: b }: Hakkinda, adlar: Adlar): Satir[] {
  if (!b?.adi) return [];
  const hepsi: [string, Sayi | undefined][] = [
    [adlar.tahminiOkumaSuresi, b.tahminiSure],
    [adlar.sayfaSayisi, b.sayfaSayisi],
    [adlar.baski, b.baskiYazi],
    [adlar.ilkBaski, ilkTarih(b)],
    [adlar.yayinevi, b.yayinevi],
    [adlar.orijinalAdi, b.orijinalAdi],
    [adlar.orijinalDil, b.orijinalDil?.baslik],
    [adlar.orijinalUlke, b.orijinalUlke?.baslik],
    [adlar.isbn, b.isbn],
    [adlar.ulke, b.ulke?.baslik],
    [adlar.dil, b.dil?.baslik],
    [adlar.format, b.format?.baslik],
  ];
  // Testing the raw value first drops a 0, which would otherwise become the text '0'. A number
  // such as 978 passes and becomes '978'.
  return hepsi.flatMap(([baslik, deger]) =>
    deger && metni(deger) ? [[baslik, metni(deger)] as Satir] : [],
  );
}
