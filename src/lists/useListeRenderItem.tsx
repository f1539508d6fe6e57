import { type ReactNode, useCallback } from 'react';
import { consoleLog } from '../base/log/consoleLog';
import { KitapList } from '../features/books/KitapList';
import type { Kitap } from '../features/books/kitap';
import { YazarList } from '../features/books/YazarList';
import type { Yazar } from '../features/books/yazar';
import { type KategoriDugmesi, KategoriKutusu } from '../features/feed/KategoriKutusu';
import { KonuItem } from '../features/feed/KonuItem';
import type { Konu } from '../features/feed/konu';
import { listeRenderGonderi } from '../features/feed/listeRenderGonderi';
import { YillikButon } from '../features/goals/YillikButon';
import { OkurList } from '../features/readers/OkurList';
import type { Okur } from '../features/readers/okur';
import { GeriBildirimButon } from '../features/settings/GeriBildirimButon';
import { HikayeItem } from '../features/stories/HikayeItem';
import type { ApiLinki } from '../nav/links/LinkNesnesi';
import { useLinkFromApi } from '../nav/links/useLinkFromApi';
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { BaslikV2 } from '../ui/page/BaslikV2';
import { MesajYaz } from '../ui/page/MesajYaz';
import { Yukleniyor } from '../ui/page/Yukleniyor';
import { AkisAciklama } from './AkisAciklama';
import { Banner, type BannerSatiri } from './Banner';
import { IcerikWidget } from './IcerikWidget';
import { type IcerikWidgetProps, IcerikWidgetYatay } from './IcerikWidgetYatay';
import type { ListeRenderItem, ListeSatiri, RenderItemBilgisi } from './listeTurleri';

type Bilgi = RenderItemBilgisi & {
  uxYer?: string;
  apiLinki: ReturnType<typeof useLinkFromApi>;
};

export const baslikRenderItem = ({ item }: { item: ListeSatiri }) => (
  <BaslikV2 bilgi={item.bilgi as string}>{item.baslik as string}</BaslikV2>
);

function icerikWidget({ item, isOnEkran, uxYer, apiLinki }: Bilgi) {
  const { liste, baslik, isSmall, hataMesaji, noSpace, turu, isYatay, link } =
    item as IcerikWidgetProps & { isYatay?: boolean; link?: ApiLinki };
  const props = {
    liste,
    baslik,
    isSmall,
    hataMesaji,
    noSpace,
    turu,
    isOnEkran,
    baslikOnPress: link ? apiLinki(link) : undefined,
  };
  return isYatay ? <IcerikWidgetYatay {...props} /> : <IcerikWidget {...props} uxYer={uxYer} />;
}

const satirlar: Record<string, (bilgi: Bilgi) => ReactNode> = {
  mesajYaz: ({ item }) => (
    <MesajYaz
      baslik={(item.baslik || item.mesaj) as string}
      butonBaslik={item.butonBaslik as string}
      butonOnPress={item.butonOnPress as BasmaEylemi}
    />
  ),
  yukleniyor: () => <Yukleniyor />,
  baslik: baslikRenderItem,
  kitap: ({ item }) => <KitapList veri={item as Partial<Kitap> as Kitap} buton />,
  yazar: ({ item }) => <YazarList veri={item as Partial<Yazar> as Yazar} />,
  raporButon: ({ item }) => <YillikButon item={item} className="w-full md-:ph-4 pv-3" />,
  geriBildirimButonu: ({ item, isOnEkran }) => (
    <GeriBildirimButon item={item} isOnEkran={isOnEkran} />
  ),
  konu: ({ item, uxYer }) => <KonuItem konu={item as Partial<Konu> as Konu} uxYer={uxYer} />,
  hikaye: ({ item }) => <HikayeItem item={item} uxTuru="duzListe" />,
  okur: ({ item, isOnEkran }) => (
    <OkurList veri={item as Partial<Okur> as Okur} isOnEkran={isOnEkran} />
  ),
  gonderi: ({ apiLinki: _apiLinki, ...bilgi }) => listeRenderGonderi(bilgi),
  metin: ({ item }) => <AkisAciklama veri={item} />,
  kategoriKutusu: ({ item }) => <KategoriKutusu liste={item.liste as KategoriDugmesi[]} />,
  icerikWidgetV2: icerikWidget,
  // The list itself puts the ad into the gap after the row.
  reklam: () => null,
  banner: ({ item }) => <Banner veri={item as Partial<BannerSatiri> as BannerSatiri} />,
};

/** Draws the rows of a list by their kind, the same in every list. */
export function useListeRenderItem(uxYer?: string): ListeRenderItem {
  const apiLinki = useLinkFromApi();
  return useCallback(
    (bilgi) => {
      const ciz = Object.hasOwn(satirlar, bilgi.turu) ? satirlar[bilgi.turu] : undefined;
      if (ciz) return ciz({ ...bilgi, uxYer, apiLinki });
      consoleLog('❌❌❌❌❌❌❌tanımlanmauan render item', bilgi.turu, bilgi.item);
      return null;
    },
    [uxYer, apiLinki],
  );
}
export { useListeRenderItem as useKesfetRenderItem };
