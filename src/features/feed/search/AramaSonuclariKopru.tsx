/*
 * Requests and lists the results of one tab. The query is taken from the route once, the section
 * from the surrounding tab and the sort from the route at each render, and the three together form
 * the request. An answer can add a recent search and replace the query text; a choice in the
 * filter bar leaves as a link with query, section and sort.
 */
import { useMemo, useState } from 'react';
import type { AramaItem } from '../../../forms/search/AramaItem';
import { useSonAramalar } from '../../../forms/search/useSonAramalar';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { useListeTabGetItem } from '../../../links/page/useListeTabGetItem';
import { profilPageSimple } from '../../../links/routes/profilPageSimple';
import { useLinkAramaSonuclari } from '../../../links/useLinkAramaSonuclari';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import { AramaFiltreleri } from './AramaFiltreleri';
import { type AramaBolumu, aramaSirasi } from './aramaSonuclariSiralamalar';

type Cevap = ListeCevabi & { sonAramaItem?: AramaItem | null; q?: string };

function sorguYap(q: string, rotaId: string) {
  // Without a route id the typed text is the query. With one, q is ignored and the seo_adi read
  // from the id takes its place.
  if (!rotaId) return { q, id: '', seo_adi: '' };
  const { id, seo_adi } = profilPageSimple(rotaId);
  return { q: seo_adi, id, seo_adi };
}

/** What one tab of the search results found. */
export function AramaSonuclariKopru() {
  const param = useGetNavParam();
  const sticky = useNativeStickyContext();
  const bolum = useListeTabGetItem().tabSeo as AramaBolumu;
  const s = aramaSirasi(bolum, param<string>('s'));
  const [sorgu, setSorgu] = useState(() => sorguYap(param('q', ''), param('id', '')));
  const { ekle } = useSonAramalar();
  const sec = useLinkAramaSonuclari(true);
  const renderItem = useListeRenderItem();
  const apiPropsRef = useMemo(() => ({ current: { ...sorgu, bolum, s } }), [sorgu, bolum, s]);
  return (
    <Liste
      {...sticky}
      url="arama"
      apiPropsRef={apiPropsRef}
      renderItem={renderItem}
      onApiBasarili={({ sonuclar }: { sonuclar: Cevap }) => {
        const { sonAramaItem, q } = sonuclar;
        if (sonAramaItem) ekle(sonAramaItem);
        // Returning the old object for an equal q makes React skip the update, so apiPropsRef
        // keeps its identity and the request does not look changed.
        if (q) setSorgu((eski) => (eski.q === q ? eski : { ...eski, q }));
      }}
      header={
        <AramaFiltreleri
          bolum={bolum}
          s={s}
          sec={(sirala) => sec({ q: sorgu.q, bolum, sirala }).onPress()}
        />
      }
    />
  );
}
