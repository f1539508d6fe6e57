import type { Kitap } from '../../../api/kayit/kitap';
import type { Yazar } from '../../../api/kayit/yazar';
import { KitapList } from '../../books/KitapList';
import { YazarList } from '../../books/YazarList';
import { Baslik } from '../Baslik';

/** The book or author that a publishing form is about; the form alone says which of the two is there. */
export type YayinIcerigi = { kitap?: Kitap; yazar?: Yazar };

/** What the form is about; it leads nowhere. */
export const IcerikSatiri = ({ kitap, yazar }: YayinIcerigi) => (
  <>
    <Baslik>İçerik</Baslik>
    {kitap && <KitapList veri={kitap} buton={false} disabled />}
    {yazar && <YazarList veri={yazar} disabled />}
  </>
);
