/*
 * Chooses how each row of a book's page is drawn. The kind of row, turu, is looked up in a table
 * of small functions, which pass the row's fields and the page's book to the matching block. Kinds
 * that the table lacks go to the general renderer for posts. The hook adds what the table's
 * functions cannot get themselves, as they are not components: the translated label and a maker of
 * links to the book's sections.
 */
import { type ReactNode, useCallback } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { kitapDefaultBolum } from '../../../links/routes/varsayilanSiralamalar';
import { useLinkKitap } from '../../../links/useLinkKitap';
import type { ListeSatiri, RenderItemBilgisi } from '../../../lists/listeTurleri';
import type { Kitap } from '../../../records/kitap';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { useIcerikProfilRenderItem } from '../../posts/useIcerikProfilRenderItem';
import { KitapBaskiList } from '../sheet/KitapBaskiList';
import { KitapBilgiler } from './about/KitapBilgiler';
import { AlisveriKitapBaskiItem } from './prices/AlisveriKitapBaskiItem';
import { KitapGenelBakisFiyatlar } from './prices/KitapGenelBakisFiyatlar';
import { KitapIstatistikler } from './stats/KitapIstatistikler';
import { BenzerKitaplarWidget } from './widgets/BenzerKitaplarWidget';
import { KitapTekGonderi } from './widgets/KitapTekGonderi';
import { KitapYazarHakkinda } from './widgets/KitapYazarHakkinda';
import { PuanKutusu } from './widgets/PuanKutusu';

/**
 * A list row together with what the hook adds to it before a table function is called.
 */
type Bilgi = RenderItemBilgisi & {
  kitap: Partial<Kitap>;
  tumunuGor: string;
  bolumLinki: (bolum: unknown) => LinkNesnesi;
};

// Each block reads its own fields of the row.
const alan = <T,>(item: ListeSatiri) => item as unknown as T;

/**
 * A new kind of row needs an entry here under its exact turu, or it ends up with the post
 * renderer.
 */
const satirlar: Record<string, (bilgi: Bilgi) => ReactNode> = {
  // The key is the book's id, so another book gets a fresh box instead of one that keeps the
  // former book's state.
  puan_kutusu: ({ item, kitap }) => <PuanKutusu key={kitap.id} veri={alan(item)} />,
  // This block gets just the hakkinda field, which may be null, where most others get the whole
  // row.
  kitapHakkinda: ({ item, kitap, isOnEkran }) => (
    <KitapBilgiler
      kitap={kitap}
      hakkinda={alan(item.hakkinda as ListeSatiri)}
      isOnEkran={isOnEkran}
    />
  ),
  yazarHakkinda: ({ item, kitap, isOnEkran }) => (
    <KitapYazarHakkinda veri={alan(item)} kitap={kitap} isOnEkran={isOnEkran} />
  ),
  alisverisKitap: ({ item, kitap }) => <KitapGenelBakisFiyatlar item={alan(item)} kitap={kitap} />,
  alisverisKitapBaski: ({ item }) => <AlisveriKitapBaskiItem item={alan(item)} />,
  // The row's fields are spread first, so that the page's book wins should the row carry a kitap
  // of its own. The statistics entry relies on the same order.
  benzerKitaplar: ({ item, kitap, isOnEkran }) => (
    <BenzerKitaplarWidget {...alan<object>(item)} kitap={kitap} isOnEkran={isOnEkran} />
  ),
  kitapBaski: ({ item }) => <KitapBaskiList item={alan(item)} />,
  tekGonderi: ({ item, kitap, isOnEkran, isOnEkranaYakin }) => (
    <KitapTekGonderi
      veri={alan(item)}
      kitap={kitap}
      isOnEkran={isOnEkran}
      isOnEkranaYakin={isOnEkranaYakin}
    />
  ),
  istatistikler: ({ item, kitap }) => <KitapIstatistikler {...alan<object>(item)} kitap={kitap} />,
  // The list itself puts the ad into the gap after the row.
  reklam: () => null,
  baslik: ({ item, bolumLinki, tumunuGor }) => (
    <BaslikV2 sagDugmeBaslik={tumunuGor} sagDugmeOnPress={bolumLinki(item.bolum)}>
      {item.baslik as string}
    </BaslikV2>
  ),
  buton: ({ item, bolumLinki }) => (
    <Kap className="items-center pv-2">
      <Buton variant="text" onPress={bolumLinki(item.bolum)}>
        {item.baslik as string}
      </Buton>
    </Kap>
  ),
};

/** Draws the rows of a book's page. */
export function useKitapRenderItem(kitap: Partial<Kitap>, bolum: string) {
  const { TumunuGor: tumunuGor } = useCeviri('ortak');
  const kitapLinki = useLinkKitap();
  const icerikRenderItem = useIcerikProfilRenderItem();
  // On the overview and in the other sections alike, the post renderer is told through a flag
  // which of the two it is drawing for.
  const genelBakisMi = bolum === kitapDefaultBolum;
  // The function stays the same until one of the dependencies changes. The section counts only as
  // overview or not, so going from one other section to another does not by itself make a new one.
  return useCallback(
    (bilgi: RenderItemBilgisi) => {
      // Only own keys count, so a kind named like an inherited object member is not mistaken for a
      // table function.
      const ciz = Object.hasOwn(satirlar, bilgi.turu) ? satirlar[bilgi.turu] : undefined;
      // The flag is written onto the row object that was passed in, while table functions get a
      // copy with the extra fields.
      if (!ciz)
        return icerikRenderItem(Object.assign(bilgi, { gonderiNoIncelemeKitap: genelBakisMi }));
      // Rows hold the section as an untyped field. An empty or missing one becomes undefined,
      // which leaves the link without a section.
      const bolumLinki = (hedef: unknown) =>
        kitapLinki({
          kitap,
          id: kitap.id,
          seo_adi: kitap.seo_adi,
          bolum: (hedef as string) || undefined,
        });
      return ciz({ ...bilgi, kitap, tumunuGor, bolumLinki });
    },
    [kitap, genelBakisMi, tumunuGor, kitapLinki, icerikRenderItem],
  );
}
