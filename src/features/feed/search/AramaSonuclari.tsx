/*
 * Lays out the results screen, with a search bar on top and a tab for each section. The tabs share
 * one component, which finds out its section from the tab it stands in.
 */
import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { aramaSonuclariVarsayilanBolum } from '../../../links/aramaDefaultSiralamalar';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import { Kap } from '../../../ui/Kap';
import { ListeTab } from '../../../ui/tabs/ListeTab';
import { AramaSonuclariKopru } from './AramaSonuclariKopru';
import { aramaBolumleri } from './aramaSonuclariSiralamalar';
import { SahteAramaInput } from './SahteAramaInput';

/** What the service finds for a text or a tag, in eight tabs. */
export function AramaSonuclari() {
  const param = useGetNavParam();
  // The initializer runs once per mount, so the bar keeps the first q even if the route's
  // parameter changes later.
  const [q] = useState(() => param('q', ''));
  const bolumler = useCeviri('bolumler');
  const ek = useEkMetin();
  return (
    <Kap className="flex-1 bg-ana">
      <ListeTab
        ustMenu={<SahteAramaInput geriVarMi q={q} baslik={q || ek('aramaSonuclari')} />}
        nativeDefaultTab={aramaSonuclariVarsayilanBolum}
        tabs={aramaBolumleri.map((seo) => ({
          seo,
          baslik: seo === 'kesfet' ? bolumler.herSey : bolumler[seo],
          Tab: AramaSonuclariKopru,
        }))}
      />
    </Kap>
  );
}
