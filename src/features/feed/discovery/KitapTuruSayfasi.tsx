/*
 * Shows the books of one genre. The title comes first from the record that the genre row left in
 * the router cache, then from the list's answer; the books are always asked for by the genre's
 * seo_adi from the route.
 */
import { useMemo, useState } from 'react';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import type { KitapTuru } from '../../books/kitapListeleri';

type Cevap = ListeCevabi & { kitapTuru?: KitapTuru | null };

/** The books of a genre. */
export function KitapTuruSayfasi() {
  const { kitapTuruBaslik } = useCeviri('kitaplar');
  const verilen = useGetRouterCache<{ kitapTuru: KitapTuru }>('kitap-turu/[seo_adi]');
  const turSeo = metni(useGetParamsV2<{ seo_adi?: string }>('kitap-turu/[seo_adi]').seo_adi);
  // Opened from a link, the page has no such record and starts with an empty genre, so the title
  // has no name until the answer arrives.
  const [tur, setTur] = useState<KitapTuru>(verilen?.kitapTuru ?? {});
  // Keeps one object per genre, so that setting the title doesn't hand the list new request
  // values.
  const apiPropsRef = useMemo(() => ({ current: { turSeo } }), [turSeo]);
  const renderItem = useListeRenderItem();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={kitapTuruBaslik(metni(tur.adi))} />
      <Liste
        url="v2/kitaplar/genel-bakis"
        apiPropsRef={apiPropsRef}
        renderItem={renderItem}
        onApiSonuclandi={({ sonuclar }: { sonuclar: Cevap }) => {
          // Answers without a genre keep the current title.
          if (sonuclar.kitapTuru) setTur(sonuclar.kitapTuru);
        }}
      />
    </Kap>
  );
}
