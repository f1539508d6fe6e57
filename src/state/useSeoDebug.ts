/*
 * Keeps a debug switch in the store for the views and as '0' or '1' in storage for the next start.
 */
import { useEffect } from 'react';
import { cerezCek, cerezKaydet } from '../base/cerez';
import { keyler } from '../base/config/keyler';
import { nu } from '../base/nu';
import { seoDebug } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

/** A switch for testers that survives restarts. */
export function useSeoDebug(): boolean {
  useEffect(() => {
    cerezCek(keyler.seoDebug).then((deger) => store.dispatch(seoDebug(nu(deger) !== 0)));
  }, []);
  return useDurum((durum) => durum.genelCevap.seoDebug);
}

export function useSetSeoDebug() {
  const acik = useSeoDebug();
  return () => {
    // A failed write costs only the memory of the choice: the store below is switched all the
    // same.
    cerezKaydet(keyler.seoDebug, acik ? '0' : '1').catch(() => {});
    store.dispatch(seoDebug(!acik));
  };
}
