/*
 * Copies the screen reader's state into the store, where components read it. It both listens for
 * changes and asks for the present state once, as a listener alone could miss a reader that is
 * already on.
 */
import { useEffect } from 'react';
import { accessVarMi } from '../app/genelSlice';
import { useDispac } from '../app/useDispac';
import { useDurum } from '../app/useDurum';
import { ekranOkuyucu } from '../device/ekranOkuyucu';

/** Keeps the app told whether a screen reader is on. */
export function useSetAccess() {
  const { dispatch } = useDispac();
  useEffect(() => {
    const ayarla = (acik: boolean) => {
      dispatch(accessVarMi(acik));
    };
    const birak = ekranOkuyucu.dinle(ayarla);
    // If the query fails, the stored state stays as it was.
    ekranOkuyucu.acikMi().then(ayarla, () => {});
    return birak;
  }, [dispatch]);
}

export const useAccess = () => useDurum((durum) => durum.genelCevap.accessDurum);
