/*
 * Makes four pages from two forms, one pair for books and one for authors. The field name given to
 * sayfaYap decides which property the form receives, and through it the service path and whether
 * the switch for the author's books appears.
 */
import type { ComponentType } from 'react';
import type { Kitap } from '../../../api/kayit/kitap';
import type { Yazar } from '../../../api/kayit/yazar';
import { useGetNavParam } from '../../../nav/page/useGetNavParam';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import type { YayinIcerigi } from './IcerikSatiri';
import { IcerikYayinaAl } from './IcerikYayinaAl';
import { IcerikYayindanKaldir } from './IcerikYayindanKaldir';

/** A page around a publishing form. The page that opens it hands the book or the author over. */
const sayfaYap = (baslik: string, alan: 'kitap' | 'yazar', Form: ComponentType<YayinIcerigi>) =>
  function YayinSayfasi(props: YayinIcerigi) {
    // The intersection type lets one call serve both fields; at run time the value is one of the
    // two, or missing, in which case the form shows its notice.
    const icerik = useGetNavParam()<Kitap & Yazar>(alan, props[alan] as Kitap & Yazar);
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={baslik} />
        <Form {...{ [alan]: icerik }} />
      </Kap>
    );
  };

export const KitapYayindanKaldir = sayfaYap('Kitap Yayından Kaldır', 'kitap', IcerikYayindanKaldir);
export const YazarYayindanKaldir = sayfaYap('Yazar Yayından Kaldır', 'yazar', IcerikYayindanKaldir);
export const KitapYayinaAl = sayfaYap('Kitap Yayına Al', 'kitap', IcerikYayinaAl);
export const YazarYayinaAl = sayfaYap('Yazar Yayına Al', 'yazar', IcerikYayinaAl);
