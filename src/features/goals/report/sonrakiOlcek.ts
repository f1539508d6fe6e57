// Below this the texts would be too small to read.
const EN_KUCUK = 0.5;
// Less than a point on any phone: measures are not exact.
const HATA_PAYI = 0.001;

export type Olcek = {
  scale: number;
  /** Measured at full size, at the smallest, at a size that should fit; or left to be scrolled. */
  durum: 'tam' | 'kucuk' | 'sigdi' | 'kayar';
};

/**
 * The size at which a text is tried next, after it was measured at this one: `sigan` is the size at which it would fit
 * with the lines that it has now. Smaller texts break into fewer lines, larger ones into more.
 */
export function sonrakiOlcek(olcek: Olcek, sigan: number): Olcek {
  const { scale, durum } = olcek;
  if (durum === 'tam' && sigan < 1) return { scale: EN_KUCUK, durum: 'kucuk' };
  if (durum === 'kucuk' && sigan < EN_KUCUK) return { scale: 1, durum: 'kayar' };
  if (durum === 'kayar') return olcek;
  if (durum === 'sigdi') return sigan < scale - HATA_PAYI ? { scale: sigan, durum } : olcek;
  return { scale: Math.min(1, sigan), durum: 'sigdi' };
}
