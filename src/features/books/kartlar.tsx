/*
 * Tells the lists how to draw books, authors and their relatives, in three groups named satir,
 * serit and blok. An entry takes the props of its group and passes on the ones its card component
 * uses. The record arrives as item in satir and as oge in the other two.
 */
import type { BlokSatiri, Kartlar, Satir, SeritKarti } from '../../lists/kartlar';
import type { Kitap } from '../../records/kitap';
import type { Yazar } from '../../records/yazar';
import { AlisverisKitap, type FiyatliKitap } from './AlisverisKitap';
import { KitapBaskiListDikey } from './KitapBaskiListDikey';
import { KitapList } from './KitapList';
import { KitapListDikey } from './KitapListDikey';
import { YazarList } from './YazarList';
import { YazarListDikey } from './YazarListDikey';

/**
 * Magazines and translators are drawn with the author cards, so a change to this function or the
 * next reaches three keys.
 */
const yazarKarti = ({ oge }: SeritKarti<Yazar>) => <YazarListDikey veri={oge} />;
const yazarSatiri = ({ oge }: BlokSatiri<Yazar>) => <YazarList veri={oge} />;

export const kitapKartlari: Kartlar = {
  satir: {
    // The button is asked for wherever the row appears; only the flag depends on uxYer.
    kitap: ({ item, uxYer }: Satir<Kitap>) => (
      <KitapList veri={item} buton fromNeOkusam={uxYer === 'neOkusam'} />
    ),
    yazar: ({ item }: Satir<Yazar>) => <YazarList veri={item} />,
  },
  serit: {
    kitaplar: ({ oge, small, kitaplarSeciliId, kitaplarSeciliUstBaskiId }: SeritKarti<Kitap>) => (
      <KitapListDikey
        veri={oge}
        small={small}
        seciliId={kitaplarSeciliId}
        seciliUstBaskiId={kitaplarSeciliUstBaskiId}
      />
    ),
    // Takes the chosen id alone, so small and kitaplarSeciliUstBaskiId have no effect on these
    // cards.
    kitapBaskilari: ({ oge, kitaplarSeciliId }: SeritKarti<Kitap>) => (
      <KitapBaskiListDikey veri={oge} seciliId={kitaplarSeciliId} />
    ),
    yazarlar: yazarKarti,
    dergiler: yazarKarti,
    cevirmenler: yazarKarti,
  },
  blok: {
    kitaplar: ({ oge }: BlokSatiri<Kitap>) => <KitapList veri={oge} buton />,
    yazarlar: yazarSatiri,
    dergiler: yazarSatiri,
    cevirmenler: yazarSatiri,
    alisverisKitap: ({ oge }: BlokSatiri<FiyatliKitap>) => <AlisverisKitap item={oge} onlyGenel />,
  },
};
