/*
 * Turns lists of size steps into a table from class name to style, by way of one maker for each
 * kind of size.
 */
import { adimAdi } from './adimAdi';
import { getStyleDegiskenler } from './getStyleDegiskenler';
import { rem } from './rem';
import type { Stil, StilTablosu } from './stilTuru';

const turler: Record<string, (w: number) => Stil> = {
  w: (width) => ({ width }),
  h: (height) => ({ height }),
  wh: (w) => ({ width: w, height: w }),
  // A book cover.
  whk: (width) => ({ width, height: width * getStyleDegiskenler.kitapYukseklikOrani }),
  'min-w': (minWidth) => ({ minWidth }),
  'min-h': (minHeight) => ({ minHeight }),
  'max-w': (maxWidth) => ({ maxWidth }),
  'max-h': (maxHeight) => ({ maxHeight }),
};

/**
 * Step 4.5 of `wh` becomes "wh-4_5" with both sides rem(18). A kind that `turler` doesn't have
 * still gets its names, with empty styles.
 */
export function getStyleMultiSizing(adimlar: Record<string, number[]>): StilTablosu {
  const sonuc = Object.fromEntries(
    Object.entries(adimlar).flatMap(([tur, sayilar]) =>
      sayilar.map((adim) => [tur + adimAdi(adim), turler[tur]?.(rem(adim * 4)) ?? {}]),
    ),
  );
  if (getStyleDegiskenler.debug) console.log(sonuc);
  return sonuc;
}
