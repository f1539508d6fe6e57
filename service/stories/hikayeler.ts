/*
 * Keeps the list of stories, filled at the start from the sample texts in three languages and
 * extended by hikayeEkle. Stories are shared objects: other code finds them through hikayeBul and
 * sets their fields directly. Chapters are kept apart and point back to a story by its id.
 */
import type { Dil, Sahne } from '../books/ornekKitaplar';
import { durumParcasi } from '../durumParcasi';
import { okurlar } from '../readers/okurlar';
import { seoAdi } from '../seoAdi';
import { azerbaycancaHikayeler } from './hikayelerAzerbaycanca';
import { ingilizceHikayeler } from './hikayelerIngilizce';
import type { HikayeMetni } from './hikayelerMetni';
import { turkceHikayeler } from './hikayelerTurkce';

export type OrnekHikaye = {
  id: number;
  seo_adi: string;
  baslik: string;
  aciklama: string;
  dil: Dil;
  /**
   * The owner; changes to the story are allowed to this member only.
   */
  uyeId: number;
  /** The path of the cover; empty without one. */
  resim: string;
  sahne: Sahne;
  kategoriId: number;
  telifId: number;
  hedefKitleId: number;
  /** Ids of topics. */
  konular: number[];
  yetiskinMi: boolean;
  /** Its owner keeps it as a draft. */
  taslakMi: boolean;
  bittiMi: boolean;
  /**
   * Marks a deleted story, which stays in the list and keeps its id in use.
   */
  silindiMi: boolean;
  /**
   * Why the story was taken down. Its mere presence hides the story from readers.
   */
  red?: [baslik: string, aciklama: string];
  /** Unix seconds: the last change. */
  tarihsaat_d: number;
};

export const hikayeKategorileri: [seo_adi: string, tr: string, en: string, az: string][] = [
  ['gizem', 'Gizem', 'Mystery', 'Sirli'],
  ['macera', 'Macera', 'Adventure', 'Macəra'],
  ['gunluk-yasam', 'Günlük Yaşam', 'Everyday Life', 'Gündəlik Həyat'],
  ['tarihi', 'Tarihi', 'Historical', 'Tarixi'],
  ['fantastik', 'Fantastik', 'Fantasy', 'Fantastik'],
  ['korku', 'Korku', 'Horror', 'Qorxu'],
];

/**
 * The order decides the ids: a story added among the Turkish ones shifts the ids and cover paths
 * of all that follow. bolumler walks through the same list and relies on the same places.
 */
export const hikayeMetinleri: [Dil, HikayeMetni][] = [
  ...turkceHikayeler.map((hikaye): [Dil, HikayeMetni] => ['tr', hikaye]),
  ...ingilizceHikayeler.map((hikaye): [Dil, HikayeMetni] => ['en', hikaye]),
  ...azerbaycancaHikayeler.map((hikaye): [Dil, HikayeMetni] => ['az', hikaye]),
];

const GUN = 86_400;

/**
 * Some fields only vary with the place: telifId goes 1, 2, 1 and hedefKitleId 1, 2, 3. The first
 * story changed 0.1 days ago and each next one 1.3 days earlier, so the third is 2.7 days old. A
 * writer whose kadi no reader has is replaced by the reader with id 1.
 */
export const hikayeler = durumParcasi((): OrnekHikaye[] => {
  const simdi = Math.floor(Date.now() / 1000);
  return hikayeMetinleri.map(([dil, metin], sira) => ({
    id: sira + 1,
    seo_adi: seoAdi(metin.baslik),
    baslik: metin.baslik,
    aciklama: metin.aciklama,
    dil,
    uyeId: okurlar().find(({ kadi }) => kadi === metin.yazan)?.id ?? 1,
    resim: metin.sahne ? `/resimler/hikayeler/${sira + 1}.svg` : '',
    sahne: metin.sahne ?? 'desen',
    kategoriId: metin.kategoriId,
    telifId: 1 + (sira % 2),
    hedefKitleId: 1 + (sira % 3),
    konular: [],
    yetiskinMi: !!metin.yetiskin,
    taslakMi: !!metin.taslak,
    bittiMi: !!metin.bitti,
    silindiMi: false,
    red: metin.red,
    tarihsaat_d: simdi - Math.round(GUN * (0.1 + sira * 1.3)),
  }));
});

/**
 * Takes the id as text or number, as it comes from a form field or from a chapter.
 */
export const hikayeBul = (id: unknown) =>
  hikayeler().find((hikaye) => hikaye.id === Number(id) && !hikaye.silindiMi);

export function hikayeEkle(
  hikaye: Pick<
    OrnekHikaye,
    | 'baslik'
    | 'aciklama'
    | 'dil'
    | 'uyeId'
    | 'kategoriId'
    | 'telifId'
    | 'hedefKitleId'
    | 'konular'
    | 'yetiskinMi'
  >,
): OrnekHikaye {
  // Starts as a draft without a cover. Readers find it only once it is offered and has a published
  // chapter.
  const yeni: OrnekHikaye = {
    ...hikaye,
    id: Math.max(0, ...hikayeler().map(({ id }) => id)) + 1,
    seo_adi: seoAdi(hikaye.baslik),
    resim: '',
    sahne: 'desen',
    taslakMi: true,
    bittiMi: false,
    silindiMi: false,
    tarihsaat_d: Math.floor(Date.now() / 1000),
  };
  hikayeler().push(yeni);
  return yeni;
}
