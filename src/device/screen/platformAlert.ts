import { Alert } from 'react-native';
import type { PlatformAlert } from './uyariPenceresiTuru';

/** The phone's own dialog. */
export const platformAlert: PlatformAlert = (baslik, mesaj, butonlar, secenekler) =>
  Alert.alert(baslik, mesaj, butonlar, secenekler);
