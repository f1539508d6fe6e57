/*
 * Shows a list whose content and title are decided by the service, and serves several routes at
 * once. The route's parameters become the request's values, the open path tells whether a topic
 * category is meant, and the list's answer then supplies the title and description. The top bar's
 * menu reaches the list through a shared ref.
 */
import { useMemo, useRef, useState } from 'react';
import { metni } from '../../../base/metni';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { useSayfaConvertedSabit } from '../../../links/page/useSayfaConvertedSabit';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yazi } from '../../../ui/Yazi';
import { KesfetSagMenu } from './KesfetSagMenu';
import { kesfetAdresi } from './kesfetAdresi';

type Params = Partial<Record<'liste' | 'seo_adi' | 'benzerId', string | number>>;
type Cevap = ListeCevabi & { baslik?: string; aciklama?: string };

/** A list that the service composes: of its own, of a category or of a genre. */
export function KesfetListeSayfasi() {
  const yol = metni(useSayfaConvertedSabit());
  const verilen = metni(useGetRouterCache<{ baslik: string }>('kesfet/[liste]')?.baslik);
  const params = useGetParamsV2<Params>('kesfet/[liste]');
  // Routes without this part leave it undefined instead of sending an empty text.
  const liste = metni(params.liste) || undefined;
  const seo_adi = metni(params.seo_adi);
  const benzerId = metni(params.benzerId);
  // Becomes 1 for a path such as "kategori/edebiyat" and 0 for the others.
  const isKonuKategori = Number(yol.includes('kategori/'));
  // Both start as the title from the previous page. While they are equal the header stays hidden,
  // so the title isn't shown twice before the answer comes.
  const [{ baslik, aciklama }, setYazilar] = useState({ baslik: verilen, aciklama: verilen });
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  // Rebuilt only when one of the values changes; an object made on each render would look like a
  // new request object to the list.
  const apiPropsRef = useMemo(
    () => ({ current: { liste, turSeo: seo_adi, benzerId, isKonuKategori } }),
    [liste, seo_adi, benzerId, isKonuKategori],
  );
  const renderItem = useListeRenderItem();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={baslik}
        sagButon={
          <KesfetSagMenu
            baslik={baslik}
            adres={benzerId ? undefined : kesfetAdresi({ yol, liste, seo_adi })}
            listIslemRef={listIslemRef}
          />
        }
      />
      <Liste
        url="v2/kesfet/liste"
        apiPropsRef={apiPropsRef}
        listIslemRef={listIslemRef}
        renderItem={renderItem}
        onApiSonuclandi={({ sonuclar }: { sonuclar: Cevap }) => {
          // An answer without a title changes nothing, so its description is ignored too.
          const yeni = metni(sonuclar.baslik);
          if (yeni) setYazilar({ baslik: yeni, aciklama: metni(sonuclar.aciklama) });
        }}
        header={
          !!aciklama &&
          aciklama !== baslik && (
            <Kap className="ph-4 pv-2">
              <Yazi silik fontSize={14}>
                {aciklama}
              </Yazi>
            </Kap>
          )
        }
      />
    </Kap>
  );
}
