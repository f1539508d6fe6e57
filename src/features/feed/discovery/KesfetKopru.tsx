/*
 * Fills one tab of a popular page with its list, and records that tab's order as the reader's
 * choice.
 */
import { useEffect, useState } from 'react';
import { useListeTabGetItem } from '../../../links/page/useListeTabGetItem';
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import { useSetPopulerTab } from '../useGetPopulerTab';
import { kesfetSplitSeo } from './populerSekmeleri';

/** Popular posts in one order. */
export function KesfetKopru() {
  const { tabSeo } = useListeTabGetItem();
  // Split once, when the tab mounts: "alintilar/en-yeniler" becomes bolum "alintilar" and sirala
  // "en-yeniler". The state gives the list one lasting ref-like object, so later renders don't
  // hand it new request values.
  const [apiPropsRef] = useState(() => {
    const [bolum, sirala] = kesfetSplitSeo(tabSeo);
    return { current: { bolum, sirala } };
  });
  const setPopulerTab = useSetPopulerTab();
  const { sirala } = apiPropsRef.current;
  useEffect(() => setPopulerTab(sirala), [setPopulerTab, sirala]);
  const renderItem = useListeRenderItem();
  return (
    <Liste
      {...useNativeStickyContext()}
      url="kesfet"
      apiPropsRef={apiPropsRef}
      renderItem={renderItem}
    />
  );
}
