import { metni } from '../../../base/metni';
import { duzYazi, farkBoyu, ikisiniKat } from './ikisiniKat';

/** What a writer types of a chapter. */
export type BolumMetinleri = { baslik: string; metinHtml: string };

export const ayniMetinlerMi = (a: BolumMetinleri, b: BolumMetinleri) =>
  a.baslik === b.baslik && a.metinHtml === b.metinHtml;
export const bosMu = ({ baslik, metinHtml }: BolumMetinleri) => !baslik && !metinHtml;

/** How far the service's version of a text is from what this phone knows; 0 for the very same. */
export const uzaklik = (bilinen: BolumMetinleri, gelen: BolumMetinleri) =>
  farkBoyu(bilinen.baslik.trim(), gelen.baslik.trim()) +
  farkBoyu(duzYazi(bilinen.metinHtml), duzYazi(gelen.metinHtml));

/** Words that the service had not confirmed when the app ended. */
export type KalanBolum = {
  metinler: BolumMetinleri;
  /** What the service had last; older builds have not kept it. */
  temel?: BolumMetinleri;
  /** What has left since, and was not answered: the service may have it. */
  cevapsiz?: BolumMetinleri;
};

export const kalanAnahtari = (uyeId: unknown, hikayeId: string, id: string) =>
  `bolumKalani-${metni(uyeId)}-${hikayeId}-${id || 'yeni'}`;

/** Lays the words of this phone over those that the service has now. What was changed elsewhere meanwhile stays as well. */
export function kalaniKat(kalan: KalanBolum, gelen: BolumMetinleri) {
  const { metinler, cevapsiz, temel: onceki = gelen } = kalan;
  // The other phone may have gone on from either.
  const temel = cevapsiz && uzaklik(cevapsiz, gelen) < uzaklik(onceki, gelen) ? cevapsiz : onceki;
  // What the service has stored its own way was not changed elsewhere.
  const kayitli = {
    baslik: gelen.baslik.trim() === temel.baslik.trim() ? temel.baslik : gelen.baslik,
    metinHtml:
      duzYazi(gelen.metinHtml) === duzYazi(temel.metinHtml) ? temel.metinHtml : gelen.metinHtml,
  };
  return {
    kayitli,
    metinler: {
      // What was cleared here is a change as well.
      baslik: (metinler.baslik === temel.baslik && kayitli.baslik) || metinler.baslik,
      metinHtml: ikisiniKat(temel.metinHtml, metinler.metinHtml, kayitli.metinHtml),
    },
  };
}

/** What an editor starts with: the service's texts, and the words that waited on the phone. */
export const acilisMetinleri = (gelen: BolumMetinleri, kalan?: KalanBolum | null) =>
  kalan?.metinler && !bosMu(kalan.metinler)
    ? kalaniKat(kalan, gelen)
    : { kayitli: gelen, metinler: gelen };
