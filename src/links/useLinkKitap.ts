/*
 * Links to a book's page or to one of its sections. bolumParametreleri settles section and sort
 * from the request and the book defaults, and its `anaSayfaMi` then picks one of the two page
 * patterns.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Kitap } from '../records/kitap';
import { bolumParametreleri } from './bolumParametreleri';
import { seoId } from './routes/seoId';
import { getKitapDefaultSiralama, kitapDefaultBolum } from './routes/varsayilanSiralamalar';
import { useLinkDynamic } from './useLinkDynamic';

type KitapLinki = {
  seo_adi?: string;
  id?: string | number;
  bolum?: string;
  s?: string;
  q?: string;
  puan?: string | number;
  magazaId?: string | number;
  kitap?: Partial<Kitap>;
  onPressEk?: () => void;
};

export function useLinkKitap() {
  const link = useLinkDynamic();
  return useNonReactiveCallback((istek: KitapLinki) => {
    const { seo_adi, id, q, puan, magazaId, kitap, onPressEk } = istek;
    // Only a null or undefined `bolum` becomes the default section; an empty string is passed on
    // as it is.
    const { anaSayfaMi, bolum, s } = bolumParametreleri(
      istek.bolum ?? kitapDefaultBolum,
      istek.s,
      kitapDefaultBolum,
      getKitapDefaultSiralama,
    );
    // The path part is made from the request's own `seo_adi` and `id`, not from `kitap`, so
    // callers give them even when they hand over the record. A `magazaId` of 5 becomes '5', and 0
    // or '' becomes undefined.
    return link(
      anaSayfaMi ? 'kitap/[idSeo]' : 'kitap/[idSeo]/[bolum]',
      {
        idSeo: seoId({ seo_adi, id }),
        bolum,
        s,
        q,
        puan,
        magazaId: magazaId ? String(magazaId) : undefined,
      },
      { kitap },
      { onPressEk },
    );
  });
}
