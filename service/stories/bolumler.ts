/*
 * Keeps the chapters of all stories in one list and decides which of them, and which stories,
 * readers can find. The list starts from hikayeMetinleri; afterwards bolumEkle appends to it and
 * other code changes its objects in place. The order in the list is the order within a story.
 */
import { durumParcasi } from '../durumParcasi';
import { seoAdi } from '../seoAdi';
import { hikayeler, hikayeMetinleri, type OrnekHikaye } from './hikayeler';

export type OrnekBolum = {
  id: number;
  hikayeId: number;
  seo_adi: string;
  baslik: string;
  /** As the editor writes it. */
  metinHtml: string;
  yayinMi: boolean;
  /** Unix seconds: when it was published, and the last change. */
  tarihsaat: number;
  tarihsaat_d: number;
};

const GUN = 86_400;

/**
 * A blank line starts a new paragraph, while a single line break becomes a space.
 */
const paragraflar = (metin: string) =>
  metin
    .trim()
    .split(/\n\s*\n/)
    .map((paragraf) => `<p>${paragraf.trim().replace(/\s*\n\s*/g, ' ')}</p>`)
    .join('');

/** All chapters; those of one story stand in its order. */
export const bolumler = durumParcasi((): OrnekBolum[] => {
  const simdi = Math.floor(Date.now() / 1000);
  // hikayeId is the story's place in hikayeMetinleri plus one, the same count that hikayeler uses
  // for its ids. Chapters are numbered afterwards, across all stories.
  return hikayeMetinleri
    .flatMap(([, { bolumler }], hikayeSirasi) =>
      bolumler.map(([baslik, metin, taslak], sira) => {
        // Chapters lie six days apart. With three in the first story they are 20, 14 and 8 days
        // old.
        const tarihsaat = simdi - GUN * (2 + hikayeSirasi + (bolumler.length - sira) * 6);
        return {
          hikayeId: hikayeSirasi + 1,
          seo_adi: seoAdi(baslik),
          baslik,
          metinHtml: paragraflar(metin),
          yayinMi: !taslak,
          tarihsaat,
          tarihsaat_d: tarihsaat,
        };
      }),
    )
    .map((bolum, sira) => ({ id: sira + 1, ...bolum }));
});

export const bolumBul = (id: unknown) => bolumler().find((bolum) => bolum.id === Number(id));
export const hikayeninBolumleri = (hikayeId: number) =>
  bolumler().filter((bolum) => bolum.hikayeId === hikayeId);
export const yayindakiBolumler = (hikayeId: number) =>
  hikayeninBolumleri(hikayeId).filter(({ yayinMi }) => yayinMi);

/** Readers find it: its owner offers it, nobody took it down, and there is something to read. */
export const hikayeYayindaMi = ({ id, taslakMi, silindiMi, red }: OrnekHikaye) =>
  !taslakMi && !silindiMi && !red && yayindakiBolumler(id).length > 0;
export const yayindakiHikayeler = () => hikayeler().filter(hikayeYayindaMi);

export function bolumEkle(
  bolum: Pick<OrnekBolum, 'hikayeId' | 'baslik' | 'metinHtml'>,
): OrnekBolum {
  const simdi = Math.floor(Date.now() / 1000);
  // One above the highest id; the 0 makes the first id 1 when the list is empty.
  const yeni = {
    ...bolum,
    id: Math.max(0, ...bolumler().map(({ id }) => id)) + 1,
    seo_adi: seoAdi(bolum.baslik),
    yayinMi: false,
    tarihsaat: simdi,
    tarihsaat_d: simdi,
  };
  bolumler().push(yeni);
  return yeni;
}

/**
 * Tags turn into spaces so that words of neighbouring paragraphs do not join:
 * '<p>bir</p><p>iki</p>' counts 2. An empty text counts 0.
 */
export const kelimeSayisi = ({ metinHtml }: OrnekBolum) =>
  metinHtml
    .replace(/<[^>]*>/g, ' ')
    .split(/\s+/)
    .filter(Boolean).length;
