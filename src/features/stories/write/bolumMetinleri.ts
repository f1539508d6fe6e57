import { metni } from '../../../base/metni';
import { yaziIzi } from '../../../base/yaziIzi';
import { ikisiniKat } from './ikisiniKat';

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
  /** The texts that they were typed into. */
  temel?: BolumMetinleri;
  /** Marks the texts that were sent as a new chapter and not answered. */
  yeniIzi?: string;
};

export const kalanAnahtari = (uyeId: unknown, hikayeId: string, id: string) =>
  `bolumKalani-${metni(uyeId)}-${hikayeId}-${id || 'yeni'}`;

/** Lays the words that waited on the phone over those of the service. What was changed elsewhere meanwhile stays as well. */
export function kalaniKat(sunucu: BolumMetinleri, kalan?: KalanBolum | null): BolumMetinleri {
  const baslik = metni(kalan?.metinler?.baslik);
  const metinHtml = metni(kalan?.metinler?.metinHtml);
  if (!kalan || bosMu({ baslik, metinHtml })) return sunucu;
  const { bilinenler, temel } = kalan;
  const bizimMi = Array.isArray(bilinenler) && bilinenler.includes(parmakIzi(sunucu));
  return {
    baslik: (baslik === temel?.baslik && sunucu.baslik) || baslik || sunucu.baslik,
    metinHtml: bizimMi
      ? metinHtml
      : ikisiniKat(metni(temel?.metinHtml), metinHtml, sunucu.metinHtml, [metinHtml]),
  };
}
