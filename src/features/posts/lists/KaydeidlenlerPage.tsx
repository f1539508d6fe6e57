/*
 * Lays out the saved items as a page of tabs, one for everything and one for each kind. All tabs
 * render the same KaydedilenlerKopru, and their seo is what tells them apart.
 */
import { useMemo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { kaydedilenlerDefaultBolum } from '../../../links/routes/routerDefaultParams';
import { ListeTab } from '../../../ui/tabs/ListeTab';
import { KaydedilenlerKopru } from './KaydedilenlerKopru';

/** What the member has saved, by kind. */
export function KaydeidlenlerPage() {
  const { kaydedilenler } = useCeviri('ortak');
  const m = useCeviri('bolumler');
  // The array is rebuilt only when the texts change, so the tabs keep their identity between
  // renders. The first seo is also the default tab below, which is why both use one constant.
  const tabs = useMemo(
    () =>
      [
        { seo: kaydedilenlerDefaultBolum, baslik: m.herSey },
        { seo: 'incelemeler', baslik: m.incelemeler },
        { seo: 'alintilar', baslik: m.alintilar },
        { seo: 'iletiler', baslik: m.iletiler },
        { seo: 'kitaplar', baslik: m.kitaplar },
        { seo: 'yazarlar', baslik: m.yazarlar },
        { seo: 'okurlar', baslik: m.okurlar },
      ].map((tab) => ({ ...tab, Tab: KaydedilenlerKopru })),
    [m],
  );
  return (
    <ListeTab baslik={kaydedilenler} tabs={tabs} nativeDefaultTab={kaydedilenlerDefaultBolum} />
  );
}
