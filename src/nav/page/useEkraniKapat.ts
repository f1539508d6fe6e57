import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { ekraniKapat } from './kokNavigasyon';
import { useNavRoute } from './useNavRoute';

/**
 * Closes the view's screen, with more below it if asked, also once a late reply comes: then only the screen itself, and
 * nothing if it has gone. Tells whether the reader still saw it, and so may be taken on.
 */
export function useEkraniKapat() {
  const { key } = useNavRoute();
  return useNonReactiveCallback((sayi = 1) => ekraniKapat(key, sayi));
}
