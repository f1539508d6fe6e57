import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { ekraniKapat, odakEkraniBul } from './kokNavigasyon';
import { useNavRoute } from './useNavRoute';

type Bitis = {
  /** How many screens close, this one included; with 0 it stays open. */
  kapanan?: number;
  /** Opens what follows. */
  ac?: () => void;
};

/**
 * Ends a screen whose reply has come. Behind another screen or tab it only closes, and nothing follows; once the reader
 * has left it, nothing happens at all.
 */
export function useEkraniBitir() {
  const { key } = useNavRoute();
  return useNonReactiveCallback(({ kapanan = 1, ac }: Bitis = {}) => {
    const ondeMi = odakEkraniBul()?.rota.key === key;
    ekraniKapat(key, ondeMi ? kapanan : 1);
    if (ondeMi) ac?.();
  });
}
