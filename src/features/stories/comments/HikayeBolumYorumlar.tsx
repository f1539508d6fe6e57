/*
 * Shows the comments page of a chapter: the list, the chapter's title above it and a field below
 * it. The chapter id from the route goes out with the list's request, and the list's answer brings
 * `bolumItem`, without which neither title nor field is shown. Through `listIslemRef` the page
 * reloads the list after a comment was sent, from here or shortly before the page was opened.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { useIlkEffect } from '../../../base/etkiler';
import { gidenlerBitince } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { idSeoParcala } from '../../../links/routes/idSeoParcala';
import { useLinkHikayeBolum } from '../../../links/useLinkHikayeBolum';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri, ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { HikayeBolum } from '../../../records/hikaye';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { YaziLink } from '../../../ui/YaziLink';
import { BolumYorumItem } from './BolumYorumItem';
import { BolumYorumYazMenu } from './BolumYorumYazMenu';

const SAYFA = 'hikaye/[idSeo]/[idSeoBolum]/yorumlar';

type Cevap = ListeCevabi & { bolumItem?: HikayeBolum | null };

/** All comments on a chapter. */
export function HikayeBolumYorumlar() {
  const { yorumlar } = useCeviri('ortak').hikayeYorumlar;
  const { idSeoBolum } = useGetParamsV2<{ idSeoBolum: string }>(SAYFA);
  const bolumId = String(idSeoParcala(idSeoBolum));
  // Has the shape of a ref, but is made anew for another `bolumId`. For the same chapter the list
  // gets the same object on each render.
  const apiPropsRef = useMemo(() => ({ current: { bolumId } }), [bolumId]);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const [bolumItem, setBolumItem] = useState<HikayeBolum>();
  const bolumLinki = useLinkHikayeBolum();
  const digerleri = useListeRenderItem();
  // Changes when `bolumItem` arrives, so rows drawn with the empty object before can then mark the
  // chapter's writer. Records of another kind go to the shared renderer.
  const renderItem: ListeRenderItem = useCallback(
    (bilgi) =>
      bilgi.turu === 'hikayeBolumYorum' ? (
        <BolumYorumItem item={bilgi.item as HikayeBolumYorum} bolumItem={bolumItem ?? {}} />
      ) : (
        digerleri(bilgi)
      ),
    [bolumItem, digerleri],
  );
  useIlkEffect(() => {
    // Sent from this page before it was left: the list may not know of it yet.
    const surenler = gidenlerBitince('v2/hikayeler/yorumlar/ekle');
    // If nothing was on its way there is no promise and no reload. The ref is read only after the
    // wait, and if no list is there by then, nothing happens.
    void surenler?.then(() => listIslemRef.current?.yenile?.());
  });
  // Used after a successful sending and also when the writer goes to look for a comment without an
  // answer; in both cases the list is loaded again from its top.
  const basaDon = () => listIslemRef.current?.usteCikVeYenile?.();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={yorumlar} altCizgi />
      <Liste
        url="v2/hikayeler/yorumlar/liste"
        apiPropsRef={apiPropsRef}
        listIslemRef={listIslemRef}
        renderItem={renderItem}
        nativeListe="flatlist"
        onApiSonuclandi={({ sonuclar }: { sonuclar: Cevap }) => {
          // An answer without `bolumItem` keeps the one from before, so the title and the field do
          // not vanish.
          if (sonuclar.bolumItem) setBolumItem(sonuclar.bolumItem);
        }}
        header={
          bolumItem && (
            <Kap className="bg-button-selected ph-4 pv-3">
              <YaziLink fb onPress={bolumLinki({ item: bolumItem })}>
                {bolumItem.baslik}
              </YaziLink>
            </Kap>
          )
        }
      />
      {bolumItem && (
        <Kap className="border-t border-cizgi ph-4 pt-2 pb-safe-or-2">
          <BolumYorumYazMenu bolumItem={bolumItem} onBasarili={basaDon} onBak={basaDon} />
        </Kap>
      )}
    </Kap>
  );
}
