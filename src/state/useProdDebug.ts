/*
 * Reads and sets a debug switch in the store, either as a value that redraws the view or as a ref.
 */
import { useEffect, useRef } from 'react';
import { setProdDebug } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

export const useProdDebug = () => useDurum((durum) => durum.genelCevap.prodDebug);

/** For callbacks that read the switch when something fails. */
export function useProdDebugRef() {
  const prodDebug = useProdDebug();
  const ref = useRef(prodDebug);
  // Without this the ref would keep the value of the first drawing, and a long-lived callback
  // would miss later changes.
  useEffect(() => {
    ref.current = prodDebug;
  }, [prodDebug]);
  return ref;
}

const ayarla = (acik: boolean) => void store.dispatch(setProdDebug(acik));
export const useSetProdDebug = () => ayarla;
