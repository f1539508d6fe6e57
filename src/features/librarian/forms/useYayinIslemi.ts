import { useLinkKitap } from '../../../nav/links/useLinkKitap';
import { useLinkYazar } from '../../../nav/links/useLinkYazar';
import { useIslemTamamla } from '../useIslemTamamla';
import type { YayinIcerigi } from './IcerikSatiri';

/** Where the service is asked about publishing a book or an author. */
export const yayinYolu = ({ yazar }: YayinIcerigi) =>
  `kutuphanecilik/${yazar ? 'yazarlar' : 'kitaplar'}/yayindan-kaldir`;

/** Publishes or unpublishes, then shows the item's page afresh. */
export function useYayinIslemi(icerik: YayinIcerigi, adim: 'tamam' | 'iptal') {
  const kitapLinki = useLinkKitap();
  const yazarLinki = useLinkYazar();
  const { kitap, yazar } = icerik;
  return useIslemTamamla(`${yayinYolu(icerik)}-${adim}`, () =>
    yazar ? yazarLinki({ yazar }) : kitapLinki({ seo_adi: kitap?.seo_adi, id: kitap?.id, kitap }),
  );
}
