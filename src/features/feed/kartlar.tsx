/*
 * Tells the lists which component draws each kind of feed entry, as a row, in a strip or in a
 * block.
 */
import type { BlokSatiri, Kartlar, Satir, SeritKarti } from '../../lists/kartlar';
import type { Konu } from '../../records/konu';
import { listeRenderGonderi } from '../posts/listeRenderGonderi';
import { type KategoriDugmesi, KategoriKutusu } from './KategoriKutusu';
import { KonuDikeyItem } from './KonuDikeyItem';
import { KonuItem } from './KonuItem';

export const akisKartlari: Kartlar = {
  satir: {
    // Wrapped in a function, so the import is read when a row is drawn and not while this table is
    // built.
    gonderi: (bilgi) => listeRenderGonderi(bilgi),
    konu: ({ item, uxYer }: Satir<Konu>) => <KonuItem konu={item} uxYer={uxYer} />,
    kategoriKutusu: ({ item }) => <KategoriKutusu liste={item.liste as KategoriDugmesi[]} />,
  },
  serit: { konular: ({ oge }: SeritKarti<Konu>) => <KonuDikeyItem konu={oge} /> },
  blok: {
    // A topic in a block looks like a topic in a row; only the strip uses the other card.
    konular: ({ oge, uxYer }: BlokSatiri<Konu>) => <KonuItem konu={oge} uxYer={uxYer} />,
  },
};
