/*
 * Fills each tab of the follows page, working out from the tab's seo and the id in the address
 * what to load and draw. Two extras depend on whether the id is the member's own user name: the
 * followers tab gets buttons to write or remove, and the tab of followed readers gets a button to
 * those who do not follow back.
 */
import { useCallback, useMemo } from 'react';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGetNavParam } from '../../../../links/page/useGetNavParam';
import { useListeTabGetItem } from '../../../../links/page/useListeTabGetItem';
import { useLink } from '../../../../links/useLink';
import { Liste } from '../../../../lists/Liste';
import type { RenderItemBilgisi } from '../../../../lists/listeTurleri';
import type { Okur } from '../../../../records/okur';
import { useUyeSec } from '../../../../state/useUyeBilgileri';
import { Buton } from '../../../../ui/button/Buton';
import { Kap } from '../../../../ui/Kap';
import { useNativeStickyContext } from '../../../../ui/tabs/NativeStickyContext';
import { OkurList } from '../../OkurList';
import { TakipciCikarButon } from './TakipciCikarButon';

function GeriTakipEtmeyenlerButon() {
  const { geriTakipEtmeyenler } = useCeviri('okurlar');
  return (
    <Kap className="ph-4 pt-3 pb-1">
      <Buton variant="cizgi" onPress={useLink('geri-takip-etmeyenler')}>
        {geriTakipEtmeyenler}
      </Buton>
    </Kap>
  );
}

/** One tab of a reader's follows: whom they follow, who follows them, or suggestions. */
export function OkurTakiplerKopru() {
  const { tabSeo } = useListeTabGetItem();
  const id = useGetNavParam()<string | undefined>('id');
  // Checking id first keeps a missing id from equalling a missing kadi, which would make the page
  // pass as the member's own.
  const kendisiMi = useUyeSec(({ uye }) => !!id && uye.kadi === id);
  const takipcileriMi = kendisiMi && tabSeo === 'takipcileri';
  // A new object only when the reader or the tab changes, so other renders do not look like a new
  // request.
  const apiPropsRef = useMemo(
    () => ({ current: { id, turu: tabSeo, bolum: tabSeo } }),
    [id, tabSeo],
  );
  // A follower who was removed or blocked stays in the list's data; returning null merely leaves
  // the row undrawn, and only in the member's own followers tab.
  const renderItem = useCallback(
    ({ item, ekranIzle }: RenderItemBilgisi) => {
      const okur = item as Okur;
      // Perhaps from their profile, with this list open below it.
      if (takipcileriMi && (okur.takipciCikarildi || nu(okur.engelledimMi))) return null;
      // The key gives each reader a button of their own: without it, a row reused for another
      // reader would keep the loading state and open menu of the previous one.
      return (
        <OkurList
          veri={okur}
          ekranIzle={ekranIzle}
          butonRender={takipcileriMi ? <TakipciCikarButon key={okur.id} okur={okur} /> : undefined}
        />
      );
    },
    [takipcileriMi],
  );
  // Suggestions have their own address, while the other two tabs share okurListe and differ by
  // turu and bolum.
  return (
    <Liste
      {...useNativeStickyContext()}
      url={tabSeo === 'oneriler' ? 'okurTakipOnerileri' : 'okurListe'}
      apiPropsRef={apiPropsRef}
      renderItem={renderItem}
      header={kendisiMi && tabSeo === 'takip' && <GeriTakipEtmeyenlerButon />}
    />
  );
}
