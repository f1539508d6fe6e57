import { nu } from '../../../base/nu';
import type { HikayemItem } from '../../../records/hikaye';

const durumlar = [
  ['isYayin', 'yesil', 'yayinda'],
  ['isTaslak', 'turuncu', 'taslak'],
  ['silinme', 'kirmizi', 'silindi'],
  ['sayiBolum', 'gri', 'yayindaDegil'],
] as const;

/** How a story stands with its readers: a colour, and a text of `benimHikayemLabel`. */
export function hikayemDurumu(item: Partial<HikayemItem>) {
  const [, turu, metin] = durumlar.find(([alan]) => nu(item[alan])) ?? ['', 'mavi', 'bolumYok'];
  return { turu, metin } as const;
}
