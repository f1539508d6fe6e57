/*
 * Links to a tag's page under a slug id such as "roman--12". The section gets its own path part
 * only when it differs from the default; a default one stays an ordinary param.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { aramaSonuclariVarsayilanBolum } from './aramaDefaultSiralamalar';
import { seoId } from './routes/seoId';
import { useLinkDynamic } from './useLinkDynamic';

type EtiketLinki = { item: { id: string | number; seo_adi: string }; bolum?: string; s?: string };

export function useLinkEtiket() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(({ item, bolum, s }: EtiketLinki) =>
    link(bolum && bolum !== aramaSonuclariVarsayilanBolum ? '[id]/[bolum]' : '[id]', {
      id: seoId(item),
      bolum,
      s,
    }),
  );
}
