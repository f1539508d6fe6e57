import { useGetParams } from '../../../links/page/useGetParams';
import { useSayfaSabit } from '../../../links/page/useSayfaSabit';

export type Klasor = 'gelen' | 'arsiv' | 'istekler';

/** The folder that the screen shows. A link of the site names it in its path alone. */
export function useKlasor(): Klasor {
  const { arsiv, istekler } = useGetParams<{ arsiv: string; istekler: string }>();
  const sayfa = useSayfaSabit();
  if (arsiv === '1') return 'arsiv';
  if (istekler === '1') return 'istekler';
  if (arsiv !== undefined || istekler !== undefined) return 'gelen';
  if (sayfa === 'mesajlar/arsiv') return 'arsiv';
  return sayfa === 'mesajlar/istekler' ? 'istekler' : 'gelen';
}
