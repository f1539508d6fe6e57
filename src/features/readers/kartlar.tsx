/*
 * Maps the kinds of list entries that show readers to the components that draw them, for single
 * rows, strips and blocks. Rows and blocks share OkurList, strips use OkurListDikey, and the
 * "-loading" entries draw placeholders without any record.
 */
import type { BlokSatiri, Kartlar, Satir, SeritKarti } from '../../lists/kartlar';
import type { Okur } from '../../records/okur';
import { OkurList } from './OkurList';
import { OkurListDikey } from './OkurListDikey';
import { OkurListDikeyLoading, OkurListLoading } from './OkurListLoading';

export const okurKartlari: Kartlar = {
  satir: {
    // A single row hands on ekranIzle, whereas strips and blocks hand on isOnEkran.
    okur: ({ item, ekranIzle }: Satir<Okur>) => <OkurList veri={item} ekranIzle={ekranIzle} />,
  },
  serit: {
    okurlar: ({ oge, isOnEkran }: SeritKarti<Okur>) => (
      <OkurListDikey veri={oge} isOnEkran={isOnEkran} />
    ),
    'okurlar-loading': () => <OkurListDikeyLoading />,
  },
  blok: {
    okurlar: ({ oge, isOnEkran }: BlokSatiri<Okur>) => (
      <OkurList veri={oge} isOnEkran={isOnEkran} />
    ),
    'okurlar-loading': () => <OkurListLoading />,
  },
};
