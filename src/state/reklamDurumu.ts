import { disReklamIstek, reklamKisisel, reklamSDKLoaded } from './genelSlice';
import { store } from './store';
import { useDurum } from './useDurum';

// The ad network starts with the first banner that wants an ad. Nothing is stored.

/** A banner has asked for the ad network. */
export const useGetIlkDisReklamIstek = () =>
  useDurum((durum) => durum.genelCevap.disReklamIlkIstek);
const setIlkIstek = (istendi: boolean) => void store.dispatch(disReklamIstek(istendi));
export const useSetDisReklamIlkIstek = () => setIlkIstek;

/** The network has started and the reader has been asked for consent: banners may load. */
export const useIsReklamSDKLoaded = () => useDurum((durum) => durum.genelCevap.reklamSDKLoaded);
const setYuklendi = (yuklendi: boolean) => void store.dispatch(reklamSDKLoaded(yuklendi));
export const useSetReklamSDKLoaded = () => setYuklendi;

/** The reader allows personalised ads. */
export const useIsReklamKisisel = () => useDurum((durum) => durum.genelCevap.reklamKisisel);
const setKisisel = (kisisel: boolean) => void store.dispatch(reklamKisisel(kisisel));
export const useSetReklamKisisel = () => setKisisel;
