/*
 * Builds links to the search results screen from a search text, a section and a sort. With
 * isSetParams the request asks for new params on the open screen.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { aramaDefaultSiralamalar, aramaSonuclariVarsayilanBolum } from './aramaDefaultSiralamalar';
import type { LinkNesnesi } from './LinkNesnesi';
import { useLinkNavPush } from './useLinkNavPush';

type AramaLinki = {
  q: string;
  bolum?: string;
  sirala?: string;
  onPressEk?: () => void;
  // Only the web site reads these.
  id?: string | number;
  seo_adi?: string;
  webScroll?: boolean;
};

export function useLinkAramaSonuclari(isSetParams = false) {
  const ac = useLinkNavPush();
  return useNonReactiveCallback((istek: AramaLinki): LinkNesnesi => {
    const { q, bolum = aramaSonuclariVarsayilanBolum, sirala, onPressEk } = istek;
    // An empty sirala also falls back to the section's default sort, whereas bolum is replaced
    // only when undefined. A section without a default leaves s undefined.
    const s = sirala || aramaDefaultSiralamalar.get(bolum);
    const props = { item: { adi: q }, q, bolum, s };
    return { onPress: () => ac({ href: 'AramaSonuclar2i', props, onPressEk, isSetParams }) };
  });
}
