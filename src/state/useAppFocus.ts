/*
 * Follows the phone's own foreground state and passes it on. SetAppFocus copies it to the store,
 * where useAppFocus reads it, and useSetBox copies it to appStateBox; each copy moves only while
 * its writer is mounted.
 */
import { useEffect, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { rozetAyarla } from '../device/system/rozet';
import { appStateBox } from './appStateBox';
import { appFocus } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

/** The app is in the foreground, from the phone itself. */
export function useAppFocusHam() {
  const [ilk] = useState(() => AppState.currentState);
  const [aktif, setAktif] = useState(ilk === 'active');
  useEffect(() => {
    // Starts from the state of the first drawing, so that the catch-up call below counts
    // background to active as a return, while active to active leaves the badge alone.
    let onceki = ilk;
    const degisti = (yeni: AppStateStatus) => {
      if (yeni === 'active' && onceki !== 'active') rozetAyarla(0);
      onceki = yeni;
      setAktif(yeni === 'active');
    };
    const abone = AppState.addEventListener('change', degisti);
    // Nobody listened between the first drawing and now.
    degisti(AppState.currentState);
    // Each user of the hook has a listener of its own and takes away just that one.
    return () => abone.remove();
  }, [ilk]);
  return aktif;
}

export function SetAppFocus() {
  const aktif = useAppFocusHam();
  useEffect(() => {
    store.dispatch(appFocus(aktif));
  }, [aktif]);
  return null;
}

export const useAppFocus = () => useDurum((durum) => durum.genelCevap.appFocus);

export function useSetBox() {
  const aktif = useAppFocusHam();
  useEffect(() => appStateBox.set(aktif), [aktif]);
}
