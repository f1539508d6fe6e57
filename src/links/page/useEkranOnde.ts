import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { odakEkraniBul } from './kokNavigasyon';
import { useNavRoute } from './useNavRoute';

/** Tells whether the reader still sees this screen. Whoever has gone on stays where they are. */
export function useEkranOnde() {
  const { key } = useNavRoute();
  return useNonReactiveCallback(() => odakEkraniBul()?.rota.key === key);
}
