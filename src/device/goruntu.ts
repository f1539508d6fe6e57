import { Asset, getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import { shareAsync } from 'expo-sharing';
import { PixelRatio, Platform } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import type { Goruntu } from './goruntuTuru';

const verildi = 'granted';
// iPhones take the size in points.
const bolen = Platform.OS === 'ios' ? PixelRatio.get() : 1;
const paylas = (adres: string) => shareAsync(adres, { mimeType: 'image/jpeg', UTI: 'public.jpeg' });

export const goruntu: Goruntu = {
  cek: (gorunum, { width, height }) =>
    captureRef(gorunum, {
      format: 'jpg',
      quality: 0.95,
      result: 'tmpfile',
      width: width / bolen,
      height: height / bolen,
    }),
  async izinAl() {
    const { status } = await getPermissionsAsync(true, ['photo']);
    if (status === verildi) return true;
    return (await requestPermissionsAsync(true, ['photo'])).status === verildi;
  },
  async kaydet(adres) {
    await Asset.create(adres);
  },
  paylas,
  // Neither network can be handed a picture from here; in the share sheet both stand by their names.
  instagramHikaye: paylas,
  twitter: paylas,
};
