import { nativeNavSurumu } from '../../state/genelSlice';
import { sonAramalariSifirla } from '../../state/sonAramalarSlice';
import { store } from '../../state/store';
import { useDurum } from '../../state/useDurum';
import { basaDon } from './basaDon';

export const useNativeNavSurumu = () => useDurum((durum) => durum.genelCevap.nativeNavSurum);

function arttir() {
  // The next account on the phone must not see the searches of this one.
  store.dispatch(sonAramalariSifirla());
  basaDon();
  store.dispatch(nativeNavSurumu(1));
}

/** Starts the navigator afresh, with an empty request cache. */
export const useNativeNavSurumArttir = () => arttir;
