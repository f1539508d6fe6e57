import { type RefObject, useRef } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useSayfaOnFocus } from '../links/page/useSayfaOnFocus';
import type { ListeIslemleri } from './listeTurleri';

/** Page by page, a longer list would take longer than what it might bring is worth. */
const EN_COK_SATIR = 100;

const ondekiler = new Set<() => void>();

/** What was opened from the page behind it, and may have changed what that shows, is done. */
export function sayfayaDonuldu() {
  for (const oku of ondekiler) oku();
}

/** Runs when the reader comes back to the page. */
export function useDonunce(islem: () => void) {
  const acildiMi = useRef(false);
  const oku = useNonReactiveCallback(islem);
  useSayfaOnFocus(() => {
    if (acildiMi.current) oku();
    acildiMi.current = true;
    ondekiler.add(oku);
    return () => void ondekiler.delete(oku);
  });
}

/** Reads a list anew when the reader comes back to its page, where a row may have been changed since. */
export function useDonunceOku(
  listeRef: RefObject<Partial<ListeIslemleri> | null>,
  okunsunMu = true,
) {
  useDonunce(() => {
    const liste = listeRef.current;
    const { length } = liste?.getData?.() ?? [];
    if (okunsunMu && length <= EN_COK_SATIR) liste?.yerindeYenile?.();
  });
}
