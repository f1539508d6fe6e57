import { kodOlustur } from '../base/kodOlustur';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { modalKapatKodu } from '../state/genelSlice';
import { store } from '../state/store';
import { useLinkDynamic } from './useLinkDynamic';

// Visitors are asked to sign in inside sheets too, and a sheet would lie over the page.
const menuleriKapat = () => void store.dispatch(modalKapatKodu(kodOlustur(4)));

export function useLinkGirisYap() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(() =>
    link('giris-yap', undefined, undefined, { onPressEk: menuleriKapat }),
  );
}
