/*
 * Shows the member's own stories with filters for kind and order, and asks visitors to log in
 * instead. The filters are not kept as state: a press sets the page's params, `Hikayelerim` reads
 * them again, and from them follow both the marked option and what the list asks for. Refreshing
 * goes through `listIslemRef`, either after a data change reported from elsewhere or at the wish
 * of a story's own card.
 */
import { useCallback, useMemo, useRef } from 'react';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { metni } from '../../../base/metni';
import { FiltreListe } from '../../../forms/filter/FiltreListe';
import { FiltreListeYatay } from '../../../forms/filter/FiltreListeYatay';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { paramKaldir, useSetParams } from '../../../links/page/useSetParams';
import { useLink } from '../../../links/useLink';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri, ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { HikayemItem } from '../../../records/hikaye';
import { useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { IkonMtHikayelerBos } from '../../../ui/icon/ikonlar';
import { MesajYazGirisYap } from '../../../ui/page/MesajYazGirisYap';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import { BenimHikayemItem } from '../mine/BenimHikayemItem';

function Filtreler({ turu, sirala }: { turu: string; sirala: string }) {
  const m = useCeviri('ortak');
  const setParams = useSetParams();
  // Makes options out of pairs of value and title. The empty value is the default, and choosing it
  // removes the param instead of leaving an empty one: `taslaklar` sets `turu` to that word, while
  // `hepsi` hands over `paramKaldir`.
  const secenekler = (ad: 'turu' | 'sirala', secili: string, liste: [string, string][]) =>
    liste.map(([deger, title]) => ({
      title,
      active: deger === secili,
      onPress: setParams({ [ad]: deger || paramKaldir }),
    }));
  return (
    <FiltrelerBase>
      <FiltreListeYatay
        liste={secenekler('turu', turu, [
          ['', m.hepsi],
          ['yayindakiler', m.yayindakiler],
          ['taslaklar', m.taslaklar],
        ])}
      />
      <FiltreListe
        active={!!sirala}
        liste={secenekler('sirala', sirala, [
          ['', m.sonGuncellenenler],
          ['populer', m.populer],
          ['yeni', m.yeni],
          ['eski', m.enEskiler],
        ])}
      />
    </FiltrelerBase>
  );
}

/**
 * Separate from `HikayelerimListe`, so that for a visitor neither these hooks nor the list's
 * request run.
 */
function Hikayelerim() {
  const params = useGetParamsV2<{ turu: string | null; sirala: string | null }>('hikayelerim');
  const turu = metni(params.turu);
  const sirala = metni(params.sirala);
  // A new object only when a filter changes; other drawings hand the list the one it already has.
  const apiPropsRef = useMemo(() => ({ current: { turu, sirala } }), [turu, sirala]);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const kaydirma = useNativeStickyContext();
  useGetDataDegisimler(([tur]) => {
    // Other kinds of change are ignored. The optional calls cover the time before the list has
    // filled the ref.
    if (tur === 'yeniHikayem') listIslemRef.current?.yenileSade?.();
  });
  const { hikayeForm } = useCeviri('bolumler');
  const hikayeEkle = useLink('hikayeler/ekle');
  const digerleri = useListeRenderItem();
  // Only `benimHikayem` rows get the member's card, and the shared renderer draws the rest.
  // `yenile` looks into the ref when it is called, so the function depends on `digerleri` alone
  // and survives a change of filter.
  const renderItem: ListeRenderItem = useCallback(
    (bilgi) => {
      if (bilgi.turu !== 'benimHikayem') return digerleri(bilgi);
      const yenile = () => listIslemRef.current?.yenile?.();
      return (
        <BenimHikayemItem
          item={bilgi.item as HikayemItem}
          gosterilenYer="hikayemItem"
          yenile={yenile}
          onSilindi={yenile}
        />
      );
    },
    [digerleri],
  );
  // `bosYolu` offers to add a story only while no kind is chosen: an empty `taslaklar` list does
  // not mean that the member has no stories.
  return (
    <Liste
      url="v2/hikayeler/hikayelerim"
      apiPropsRef={apiPropsRef}
      listIslemRef={listIslemRef}
      renderItem={renderItem}
      header={<Filtreler turu={turu} sirala={sirala} />}
      bosYolu={turu ? undefined : { butonBaslik: hikayeForm.hikayeEkle, butonOnPress: hikayeEkle }}
      {...kaydirma}
    />
  );
}

/** The member's own stories. */
export const HikayelerimListe = () =>
  useZiyaretciMi() ? <MesajYazGirisYap IkonR={IkonMtHikayelerBos} /> : <Hikayelerim />;
