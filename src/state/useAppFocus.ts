import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { rozetAyarla } from '../device/rozet';
import { appStateBox } from './appStateBox';
import { appFocus } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

/** The app is in the foreground, from the phone itself. */
export function useAppFocusHam() {
  const [aktif, setAktif] = useState(() => AppState.currentState === 'active');
  useEffect(() => {
    let onceki = AppState.currentState;
    const abone = AppState.addEventListener('change', (yeni) => {
      if (yeni === 'active' && onceki !== 'active') rozetAyarla(0);
      onceki = yeni;
      setAktif(yeni === 'active');
    });
    return () => abone.remove();
  }, []);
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
