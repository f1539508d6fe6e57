/*
 * Builds a popular page with one tab for each order, all drawn by the same component, which learns
 * its kind and order from the tab's key.
 */
import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useSayfaSabit } from '../../../links/page/useSayfaSabit';
import { Kap } from '../../../ui/Kap';
import { ListeTab } from '../../../ui/tabs/ListeTab';
import { populerDefaultSiralama, useGetPopulerTab } from '../useGetPopulerTab';
import { KesfetKopru } from './KesfetKopru';
import { kesfetGonderilerBolumFromSayfa, populerSiralamalarDizi } from './populerSekmeleri';

/** Popular posts of one kind, a tab for each order. */
export function PopulerSayfasi() {
  const m = useCeviri('bolumler');
  const ek = useEkMetin();
  const bolum = kesfetGonderilerBolumFromSayfa(useSayfaSabit());
  const siralama = useGetPopulerTab() || populerDefaultSiralama;
  // Frozen at the first render. Each tab stores its order when it mounts, so a live value would
  // move the default tab while the reader switches. On a "populer" page with "yukselenler" stored,
  // this is "kesfet/yukselenler".
  const [ilkTab] = useState(`${bolum}/${siralama}`);
  return (
    <Kap className="flex-1 bg-ana">
      <ListeTab
        baslik={bolum === 'kesfet' ? m.populer : m[bolum]}
        nativeDefaultTab={ilkTab}
        tabs={populerSiralamalarDizi.map((sirala) => ({
          seo: `${bolum}/${sirala}`,
          // In English the table gives two orders one name.
          baslik: sirala === 'ilgi-gorenler' ? ek('populerIlgiGorenler') : m[sirala],
          Tab: KesfetKopru,
        }))}
      />
    </Kap>
  );
}
