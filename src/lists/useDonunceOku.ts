import { type RefObject, useRef } from 'react';
import { useSayfaOnFocus } from '../links/page/useSayfaOnFocus';
import type { ListeIslemleri } from './listeTurleri';

/** Reads a list anew when the reader comes back to its page, where a row may have been changed since. */
export function useDonunceOku(
  listeRef: RefObject<Partial<ListeIslemleri> | null>,
  okunsunMu = true,
) {
  const acildiMi = useRef(false);
  useSayfaOnFocus(() => {
    const liste = listeRef.current;
    if (acildiMi.current && okunsunMu) liste?.listeSifirla?.(liste.getData?.(), 'donus');
    acildiMi.current = true;
  });
}
