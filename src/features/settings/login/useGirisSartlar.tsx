/*
 * Builds the notice about terms and community rules that stands under the login and sign-up forms.
 * The caller's flag picks only the opening words; both links are the same.
 */
import { useMemo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHakkinda } from '../../../links/useLinkHakkinda';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';

/** What signing in or up agrees to. */
export function useGirisSartlar(girisMi: boolean) {
  const { girisSartlari: m } = useCeviri('okurlar');
  const hakkinda = useLinkHakkinda();
  // The element is reused until the texts, the flag or the link maker change, so typing in the
  // form need not rebuild it.
  return useMemo(
    () => (
      <Kap className="w-full bg-gri rounded-3 p-4">
        <Yazi fontSize={14} className="text-center">
          {`${girisMi ? m.girisBas : m.kayitBas} `}
          <YaziLink fontSize={14} color="mavi" onPress={hakkinda({ seo: 'kullanim-sartlari' })}>
            {m.terms}
          </YaziLink>
          {m.baglac}
          <YaziLink fontSize={14} color="mavi" onPress={hakkinda({ seo: 'topluluk-kurallari' })}>
            {m.rules}
          </YaziLink>
          {m.son}
        </Yazi>
      </Kap>
    ),
    [m, girisMi, hakkinda],
  );
}
