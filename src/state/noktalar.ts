export type Nokta = { nokta: string; turu: 'cihaz' | 'uye' };

/** Marks that point at a new feature until it has been opened once. */
export const noktalar = {
  fiyatlarBilgi: { nokta: 'fiyatlarBilgi2i', turu: 'cihaz' },
  mesajAyarlar: { nokta: 'mesajAyarla2r', turu: 'uye' },
  sikiOkurluk: { nokta: 'sikiRizuvi2r', turu: 'uye' },
  neOkusamOkur: { nokta: 'neOkusa2m', turu: 'uye' },
  istekler: { nokta: 'mesajIstekle2r', turu: 'uye' },
  kciRehberi: { nokta: 'kciRehber3i', turu: 'cihaz' },
} as const satisfies Record<string, Nokta>;
