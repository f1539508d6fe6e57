import { basaDon } from '../nav/page/basaDon';
import { nativeNavSurumu } from './genelSlice';
import { sonAramalariSifirla } from './sonAramalarSlice';
import { store } from './store';
import { useDurum } from './useDurum';

export const useNativeNavSurumu = () => useDurum((durum) => durum.genelCevap.nativeNavSurum);

function arttir() {
  // The next account on the phone must not see the searches of this one.
  store.dispatch(sonAramalariSifirla());
  basaDon();
  store.dispatch(nativeNavSurumu(1));
}

/** Starts the navigator afresh, with an empty request cache. */
export const useNativeNavSurumArttir = () => arttir;
