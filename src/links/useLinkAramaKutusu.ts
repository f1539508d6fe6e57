import type { AltTabAdi } from '../base/nativeAltTablar';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useLinkDynamic } from './useLinkDynamic';

/** The quick search, in the given tab or the focused one. */
export function useLinkAramaKutusu(nativeForceAltTab?: AltTabAdi) {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ q = '' }: { q?: string } = {}) =>
    link('arama', { q }, undefined, { nativeForceAltTab }),
  );
}
