import { HizliAramaIcerik } from '../../../forms/search/HizliAramaIcerik';
import { useGetNavParam } from '../../../links/page/useGetNavParam';

/** The quick search as a screen of its own. */
export function AramaEkrani() {
  const q = useGetNavParam()('q', '');
  return <HizliAramaIcerik key={q} focusInput defaultQ={q} />;
}
