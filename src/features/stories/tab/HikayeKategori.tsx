/*
 * Shows the discovery list narrowed to one category, under a header with that category's title.
 * The `seo_adi` from the page's params is sent as `turSeo`. The title can come from the router
 * cache at once, and the list's answer replaces it when it carries a category.
 */
import { useMemo, useRef, useState } from 'react';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../../lists/listeTurleri';
import { useDonunceOku } from '../../../lists/useDonunceOku';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';

type Kategori = { baslik?: string };
/**
 * The category arrives in the same answer as the stories, so the title needs no request of its
 * own.
 */
type Cevap = ListeCevabi & { kategori?: Kategori | null };

/** The stories of one category. */
export function HikayeKategori() {
  const { hikayelerKategoriBaslikFormat } = useCeviri('bolumler');
  const ek = useEkMetin();
  const seo_adi = metni(useGetParamsV2<{ seo_adi: string }>('hikayeler/[seo_adi]').seo_adi);
  const verilen = useGetRouterCache<{ item: Kategori }>('hikayeler/[seo_adi]')?.item;
  // The cached record serves as the first value only; after that the title changes through
  // `setKategori` alone.
  const [kategori, setKategori] = useState(verilen);
  // The object stays the same until `seo_adi` changes, so another drawing does not look like
  // another category to the list.
  const apiPropsRef = useMemo(() => ({ current: { turSeo: seo_adi } }), [seo_adi]);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listIslemRef);
  const renderItem = useListeRenderItem();
  // While no title is known, the header shows the general text instead of the formatted one.
  const adi = metni(kategori?.baslik);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={adi ? hikayelerKategoriBaslikFormat(adi) : ek('hikayeKategorisi')} />
      <Liste
        url="v2/hikayeler/kesfet/genelBakis"
        apiPropsRef={apiPropsRef}
        listIslemRef={listIslemRef}
        renderItem={renderItem}
        onApiSonuclandi={({ sonuclar }: { sonuclar: Cevap }) => {
          // An answer without a category leaves the title that is already there.
          if (sonuclar.kategori) setKategori(sonuclar.kategori);
        }}
      />
    </Kap>
  );
}
