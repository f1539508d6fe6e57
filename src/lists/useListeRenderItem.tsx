/*
 * Chooses how a row is drawn by its `turu`. Cards registered in `kartlar.satir` are asked first,
 * then the table of general rows kept here. A kind found in neither is logged and draws nothing,
 * so one unknown row does not stop the rest of the list.
 */
import { type ReactNode, useCallback } from 'react';
import { consoleLog } from '../base/log/consoleLog';
import type { ApiLinki } from '../links/LinkNesnesi';
import { useLinkFromApi } from '../links/useLinkFromApi';
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { BaslikV2 } from '../ui/page/BaslikV2';
import { MesajYaz } from '../ui/page/MesajYaz';
import { Yukleniyor } from '../ui/page/Yukleniyor';
import { AkisAciklama } from './AkisAciklama';
import { Banner, type BannerSatiri } from './Banner';
import { IcerikWidget } from './IcerikWidget';
import { type IcerikWidgetProps, IcerikWidgetYatay } from './IcerikWidgetYatay';
import { kartlar, type Satir } from './kartlar';
import type { ListeRenderItem, ListeSatiri } from './listeTurleri';

type Bilgi = Satir & { apiLinki: ReturnType<typeof useLinkFromApi> };

export const baslikRenderItem = ({ item }: { item: ListeSatiri }) => (
  <BaslikV2 bilgi={item.bilgi as string}>{item.baslik as string}</BaslikV2>
);

/**
 * The fields are cast, not checked. Without a `link` the title gets no press handler, and only the
 * vertical form is told `uxYer`.
 */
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

// The rows that belong to no feature.
const satirlar: Record<string, (bilgi: Bilgi) => ReactNode> = {
  // An empty title also gives way to the message.
  mesajYaz: ({ item }) => (
    <MesajYaz
      baslik={(item.baslik || item.mesaj) as string}
      butonBaslik={item.butonBaslik as string}
      butonOnPress={item.butonOnPress as BasmaEylemi}
    />
  ),
  yukleniyor: () => <Yukleniyor />,
  baslik: baslikRenderItem,
  metin: ({ item }) => <AkisAciklama veri={item} />,
  icerikWidgetV2: icerikWidget,
  // The list itself puts the ad into the gap after the row.
  reklam: () => null,
  banner: ({ item }) => <Banner veri={item as Partial<BannerSatiri> as BannerSatiri} />,
};

/** Draws the rows of a list by their kind, the same in every list. */
export function useListeRenderItem(uxYer?: string): ListeRenderItem {
  const apiLinki = useLinkFromApi();
  // Keeps the same function while its two inputs stay the same, so that a new render alone does
  // not hand the list a new renderer.
  return useCallback(
    (bilgi) => {
      // A registered card wins over a general row of the same kind. `uxYer` is written onto the
      // very object that the list passed in.
      const karti = kartlar.satir.get(bilgi.turu);
      // Not a copy: that would ask whether the row can be seen.
      if (karti) return karti(Object.assign(bilgi, { uxYer }));
      // The kind comes with the data: without the own-key test, a name such as `toString` would
      // find a function that the table inherits.
      const ciz = Object.hasOwn(satirlar, bilgi.turu) ? satirlar[bilgi.turu] : undefined;
      // The spread reads the fields of `bilgi` at once, which a registered card is spared.
      if (ciz) return ciz({ ...bilgi, uxYer, apiLinki });
      consoleLog('❌❌❌❌❌❌❌tanımlanmauan render item', bilgi.turu, bilgi.item);
      return null;
    },
    [uxYer, apiLinki],
  );
}
export { useListeRenderItem as useKesfetRenderItem };
