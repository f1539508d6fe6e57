import { doluOgeler } from '../../../../base/doluOgeler';
import type { YuzdeSatiri } from '../stats/OkurProfili';

/** Scores from 1 to 10 as one to five stars, in the order in which they come. */
export function yildizDagilimi(puanlar?: YuzdeSatiri[]): [yildiz: number, yuzde: number][] {
  const toplam = new Map<number, number>();
  for (const { bilgi, yuzde } of doluOgeler(puanlar)) {
    const yildiz = Math.round(Math.floor(Number(bilgi)) / 2);
    if (yildiz > 0) toplam.set(yildiz, (toplam.get(yildiz) ?? 0) + (Number(yuzde) || 0));
  }
  return [...toplam];
}
