/**
 * Turns seconds into a clock reading, rounding before the split so that 59.5 gives 1:00 and not
 * 0:60.
 */
const ikiHane = (sayi: number) => String(sayi).padStart(2, '0');

/** 65 is "1:05", 3725 is "1:02:05". */
export function saniyeToZaman(saniye: number): string {
  const toplam = Math.round(saniye);
  const saat = Math.floor(toplam / 3600);
  const dakika = Math.floor((toplam % 3600) / 60);
  const sn = ikiHane(toplam % 60);
  return saat > 0 ? `${saat}:${ikiHane(dakika)}:${sn}` : `${dakika}:${sn}`;
}
