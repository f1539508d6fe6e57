/**
 * The share of parca in toplam, in percent: 200 and 50 give 25. A missing or zero number gives 0,
 * so nothing is divided by zero.
 */
export const yuzdelik_hesapla = (toplam?: number, parca?: number) =>
  toplam && parca ? (100 * parca) / toplam : 0;
