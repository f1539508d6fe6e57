/*
 * Copies the state of the screen reader to the store, where useAccess reads it. It follows changes
 * only while a view with useSetAccess is mounted.
 */
import { useEffect } from 'react';
import { ekranOkuyucu } from '../device/screen/ekranOkuyucu';
import { accessVarMi } from './genelSlice';
import { useDispac } from './useDispac';
import { useDurum } from './useDurum';

/** Keeps the app told whether a screen reader is on. */
export function useSetAccess() {
  const { dispatch } = useDispac();
  useEffect(() => {
    const ayarla = (acik: boolean) => {
      dispatch(accessVarMi(acik));
    };
    const birak = ekranOkuyucu.dinle(ayarla);
    // Asked after listening has begun, so a change in between is heard; if the question fails, the
    // store keeps its value.
    ekranOkuyucu.acikMi().then(ayarla, () => {});
    return birak;
  }, [dispatch]);
}

export const useAccess = () => useDurum((durum) => durum.genelCevap.accessDurum);
