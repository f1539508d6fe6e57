/*
 * Turns step lists into a table from class name to style.
 */
import { adimAdi } from './adimAdi';
import { getStyleDegiskenler } from './getStyleDegiskenler';
import { rem } from './rem';
import type { StilTablosu } from './stilTuru';

const kenarlar: Record<string, string[]> = {
  h: ['Left', 'Right'],
  v: ['Top', 'Bottom'],
  t: ['Top'],
  b: ['Bottom'],
  l: ['Left'],
  r: ['Right'],
};

/** Classes for steps of 4 points: "ph-4" of the prefix "p", "left-2" of an edge alone. */
export function getStyleMulti(
  adimlar: Record<string, number[]>,
  onEk: string,
  alan = '',
  dortKat = true,
): StilTablosu {
  const sonuc: StilTablosu = {};
  for (const [kenar, sayilar] of Object.entries(adimlar)) {
    // A key without an entry, such as '', gets one blank ending, so the field covers all sides.
    const uclar = kenarlar[kenar] ?? [''];
    // Without a field the edge itself is the field: `l` gives "left".
    const alanlar = uclar.map((uc) => (alan ? alan + uc : uc.toLowerCase()));
    for (const adim of sayilar) {
      const deger = rem(dortKat ? adim * 4 : adim);
      // The side enters the name only beside a field, because otherwise the prefix already names
      // the edge: "ph-4", but "left-2".
      const ad = onEk + (alan ? kenar : '') + adimAdi(adim);
      sonuc[ad] = Object.fromEntries(alanlar.map((a) => [a, deger]));
    }
  }
  if (getStyleDegiskenler.debug) console.log(onEk, sonuc);
  return sonuc;
}
