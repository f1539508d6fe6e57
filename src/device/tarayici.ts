/*
 * Opens web addresses inside the app or through the system, once webAdresiMi has accepted them.
 * The first two methods drop a refused address or a failed opening silently, while tarayicidaAc
 * rejects in both cases, so its caller must handle that.
 */
import * as WebBrowser from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { type Tarayici, webAdresiMi } from './tarayiciTuru';

export const tarayici: Tarayici = {
  uygulamadaAc: (adres) => {
    if (webAdresiMi(adres)) WebBrowser.openBrowserAsync(adres).catch(() => {});
  },
  sistemdeAc: (adres) => {
    if (webAdresiMi(adres)) Linking.openURL(adres).catch(() => {});
  },
  tarayicidaAc: async (adres) => {
    if (!webAdresiMi(adres)) throw new Error('Not a web address');
    // On Android openURL may hand the address to an app that has claimed it; this call opens a
    // browser tab.
    if (Platform.OS === 'android') await WebBrowser.openBrowserAsync(adres);
    else await Linking.openURL(adres);
  },
};
