/*
 * Links to an author's page or to one of its sections. bolumParametreleri works out section and
 * sort with the author defaults, and `anaSayfaMi` decides whether the path carries the section.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Yazar } from '../records/yazar';
import { bolumParametreleri } from './bolumParametreleri';
import { getYazarDefaultSiralama, yazarDefaultBolum } from './routes/varsayilanSiralamalar';
import { useLinkDynamic } from './useLinkDynamic';

type YazarLinki = {
  yazar?: Partial<Yazar>;
  bolum?: string;
  s?: string;
  q?: string;
  onPressEk?: () => void;
};

export function useLinkYazar() {
  const link = useLinkDynamic();
  // The rest object `istek` keeps the raw `bolum` and `s`, which leaves those names free for the
  // settled values below.
  return useNonReactiveCallback(({ yazar, q, onPressEk, ...istek }: YazarLinki) => {
    const { anaSayfaMi, bolum, s } = bolumParametreleri(
      istek.bolum ?? yazarDefaultBolum,
      istek.s,
      yazarDefaultBolum,
      getYazarDefaultSiralama,
    );
    // An author without `seo_adi` gives '' in the path.
    return link(
      anaSayfaMi ? 'yazar/[seo_adi]' : 'yazar/[seo_adi]/[bolum]',
      { seo_adi: yazar?.seo_adi ?? '', bolum, s, q },
      { yazar },
      { onPressEk },
    );
  });
}
