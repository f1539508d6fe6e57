import { metni } from '../../../base/metni';

/** What a writer types of a chapter. */
export type BolumMetinleri = { baslik: string; metinHtml: string };

export const ayniMetinlerMi = (a: BolumMetinleri, b: BolumMetinleri) =>
  a.baslik === b.baslik && a.metinHtml === b.metinHtml;
export const bosMu = ({ baslik, metinHtml }: BolumMetinleri) => !baslik && !metinHtml;

/** Short enough to keep beside a long text, and different for nearly all words. Markup and entities are the service's own. */
export function parmakIzi({ metinHtml }: BolumMetinleri) {
  const yazi = metinHtml
    .replace(/<[^>]*>|\s|&(?:nbsp|#160|#xa0);/gi, '')
    .replace(/&[^;]+;|[^a-z0-9]/giu, '*');
  let iz = 0;
  for (let i = 0; i < yazi.length; i++) iz = (Math.imul(iz, 31) + yazi.charCodeAt(i)) | 0;
  return `${yazi.length}.${iz}`;
}

/** Words that the service had not confirmed when the app ended, and marks of the texts that it may have. */
export type KalanBolum = { metinler: BolumMetinleri; bilinenler: string[] };

export const kalanAnahtari = (uyeId: unknown, hikayeId: string, id: string) =>
  `bolumKalani-${metni(uyeId)}-${hikayeId}-${id || 'yeni'}`;

/** Lays the words that waited on the phone over those of the service. What was changed elsewhere meanwhile stays as well. */
export function kalaniKat(sunucu: BolumMetinleri, kalan?: KalanBolum | null): BolumMetinleri {
  const baslik = metni(kalan?.metinler?.baslik);
  const metinHtml = metni(kalan?.metinler?.metinHtml);
  if (!kalan || bosMu({ baslik, metinHtml })) return sunucu;
  const { bilinenler } = kalan;
  const bizdenSonraMi = !(Array.isArray(bilinenler) && bilinenler.includes(parmakIzi(sunucu)));
  const ikisiDe = bizdenSonraMi && !metinHtml.includes(sunucu.metinHtml);
  return {
    baslik: baslik || sunucu.baslik,
    metinHtml: ikisiDe ? sunucu.metinHtml + metinHtml : metinHtml,
  };
}
