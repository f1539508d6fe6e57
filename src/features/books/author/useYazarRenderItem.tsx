/*
 * Turns the rows of an author's page into elements, choosing a drawing function by the row's turu.
 * Kinds found in the table are drawn here, with the author, a label and a link added to the row's
 * own data. The rest go unchanged to the renderer that profile posts use.
 */
import { type ReactNode, useCallback } from 'react';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { useLinkYazar } from '../../../links/useLinkYazar';
import { IcerikWidgetYatay } from '../../../lists/IcerikWidgetYatay';
import type { RenderItemBilgisi } from '../../../lists/listeTurleri';
import type { Kitap } from '../../../records/kitap';
import type { Yazar } from '../../../records/yazar';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { useIcerikProfilRenderItem } from '../../posts/useIcerikProfilRenderItem';
import { type YazarBilgiKaydi, YazarBilgiler } from './YazarBilgiler';
import { YazarHakkinda, type YazarOkurlari } from './YazarHakkinda';

type Bilgi = RenderItemBilgisi & {
  yazar: Partial<Yazar>;
  tumunuGor: string;
  /** Opens the section that the row names. */
  link: LinkNesnesi;
};

/**
 * The keys are values of a row's turu. Adding one takes that kind of row away from the post
 * renderer.
 */
const satirlar: Record<string, (bilgi: Bilgi) => ReactNode> = {
  yazarHakkinda: ({ item }) => <YazarHakkinda veri={item.veri as YazarOkurlari} />,
  yazarBilgiler: ({ item, yazar }) => (
    <YazarBilgiler yazarBilgiler={item.veri as YazarBilgiKaydi} yazar={yazar} />
  ),
  baslik: ({ item, tumunuGor, link }) => (
    <BaslikV2 sagDugmeBaslik={tumunuGor} sagDugmeOnPress={link}>
      {metni(item.baslik)}
    </BaslikV2>
  ),
  icerikWidget: ({ item, link, isOnEkran }) => (
    <IcerikWidgetYatay
      turu="kitaplar"
      liste={item.liste as Kitap[]}
      baslik={metni(item.baslik)}
      baslikOnPress={link}
      isOnEkran={isOnEkran}
    />
  ),
  buton: ({ item, link }) => (
    <Kap className="items-center pv-2">
      <Buton variant="text" onPress={link}>
        {metni(item.baslik)}
      </Buton>
    </Kap>
  ),
};

/** Draws the rows of an author's page. */
export function useYazarRenderItem(yazar: Partial<Yazar>) {
  const { TumunuGor: tumunuGor } = useCeviri('ortak');
  const yazarLinki = useLinkYazar();
  const icerikRenderItem = useIcerikProfilRenderItem();
  return useCallback(
    (bilgi: RenderItemBilgisi) => {
      // Object.hasOwn keeps inherited names out: without it a turu of 'toString' would find a
      // function on Object.prototype, which would then be called as a renderer.
      const ciz = Object.hasOwn(satirlar, bilgi.turu) ? satirlar[bilgi.turu] : undefined;
      if (!ciz) return icerikRenderItem(bilgi);
      // The section comes from the row, not from the page's address. An empty one is passed as
      // undefined, so that the link names no section instead of a blank one.
      const link = yazarLinki({ yazar, bolum: metni(bilgi.item.bolum) || undefined });
      return ciz({ ...bilgi, yazar, tumunuGor, link });
    },
    [yazar, tumunuGor, yazarLinki, icerikRenderItem],
  );
}
