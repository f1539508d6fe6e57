/*
 * Remembers which named points each member has seen, and tells for a comma-separated list of names
 * which of them are among those.
 */
import type { Yollar } from '../istek';
import { uyeSecimleri } from '../uyeSecimleri';

const gorulenNoktalar = uyeSecimleri<string>();

export const yollar: Yollar = {
  'v2/uyeler/noktalar/cek': ({ uye, alanlar }) => ({
    dizi: Object.fromEntries(
      (alanlar.noktalar ?? '').split(',').map((ad) => [ad, gorulenNoktalar.varMi(uye, ad)]),
    ),
  }),
  'v2/uyeler/noktalar/ekle': ({ uye, alanlar }) => {
    // For a visitor nothing is stored, and the answer is the same.
    if (uye) gorulenNoktalar.kumesi(uye).add(alanlar.nokta ?? '');
    return {};
  },
};
