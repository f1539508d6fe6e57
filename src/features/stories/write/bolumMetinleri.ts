import { metni } from '../../../base/metni';
import { yaziIzi } from '../../../base/yaziIzi';

/** What a writer types of a chapter. */
export type BolumMetinleri = { baslik: string; metinHtml: string };

export const ayniMetinlerMi = (a: BolumMetinleri, b: BolumMetinleri) =>
  a.baslik === b.baslik && a.metinHtml === b.metinHtml;
export const bosMu = ({ baslik, metinHtml }: BolumMetinleri) => !baslik && !metinHtml;

/** Markup and entities are the service's own. */
export const parmakIzi = ({ metinHtml }: BolumMetinleri) =>
  yaziIzi(
    metinHtml.replace(/<[^>]*>|\s|&(?:nbsp|#160|#xa0);/gi, '').replace(/&[^;]+;|[^a-z0-9]/giu, '*'),
  );

/** Words that the service had not confirmed when the app ended, and marks of the texts that it may have. */
export type KalanBolum = {
  metinler: BolumMetinleri;
  bilinenler: string[];
  /** The text that they were typed into, where it is known. */
  temel?: string;
};

export const kalanAnahtari = (uyeId: unknown, hikayeId: string, id: string) =>
  `bolumKalani-${metni(uyeId)}-${hikayeId}-${id || 'yeni'}`;

/** Puts the words typed into a text into another version of it; undefined when some were taken away as well. */
function yazilaniTasi(temel: string, yazilan: string, baskasi: string) {
  let yer = 0;
  while (yer < temel.length && temel[yer] === yazilan[yer]) yer++;
  const son = temel.slice(yer);
  if (yazilan.length < temel.length || !yazilan.endsWith(son)) return undefined;
  const yeni = yazilan.slice(yer, yazilan.length - son.length);
  if (baskasi.endsWith(son)) return baskasi.slice(0, baskasi.length - son.length) + yeni + son;
  return baskasi.startsWith(temel.slice(0, yer))
    ? baskasi.slice(0, yer) + yeni + baskasi.slice(yer)
    : undefined;
}

/** Lays the words that waited on the phone over those of the service. What was changed elsewhere meanwhile stays as well. */
export function kalaniKat(sunucu: BolumMetinleri, kalan?: KalanBolum | null): BolumMetinleri {
  const baslik = metni(kalan?.metinler?.baslik);
  const metinHtml = metni(kalan?.metinler?.metinHtml);
  if (!kalan || bosMu({ baslik, metinHtml })) return sunucu;
  const { bilinenler, temel } = kalan;
  const bizdenSonraMi = !(Array.isArray(bilinenler) && bilinenler.includes(parmakIzi(sunucu)));
  const ikisiDe = bizdenSonraMi && !metinHtml.includes(sunucu.metinHtml);
  const birlikte = temel && yazilaniTasi(temel, metinHtml, sunucu.metinHtml);
  return {
    baslik: baslik || sunucu.baslik,
    metinHtml: ikisiDe ? birlikte || sunucu.metinHtml + metinHtml : metinHtml,
  };
}
