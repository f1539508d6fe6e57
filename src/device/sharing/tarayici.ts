/*
 * Opens web addresses over the app, in whatever the system picks, or strictly in a browser. All
 * three check the address first. The first two swallow failures, while tarayicidaAc rejects so
 * that its caller can react.
 */
import * as WebBrowser from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { type Tarayici, webAdresiMi } from './tarayiciTuru';

/** Android hands the site's addresses back to this app, unless a browser is named. */
async function tarayiciSec(): Promise<WebBrowser.WebBrowserOpenOptions> {
  if (Platform.OS !== 'android') return {};
  const { preferredBrowserPackage, servicePackages, browserPackages } =
    await WebBrowser.getCustomTabsSupportingBrowsersAsync();
  // The preferred browser wins, then one with a Custom Tabs service, then any other; with none,
  // this is undefined and the next line throws.
  const browserPackage = preferredBrowserPackage || servicePackages[0] || browserPackages[0];
  if (!browserPackage) throw new Error('No browser');
  return { browserPackage };
}

const uygulamadaAc = async (adres: string) => {
  await WebBrowser.openBrowserAsync(adres, await tarayiciSec());
};

export const tarayici: Tarayici = {
  uygulamadaAc: (adres) => {
    if (webAdresiMi(adres)) uygulamadaAc(adres).catch(() => {});
  },
  sistemdeAc: (adres) => {
    if (webAdresiMi(adres)) Linking.openURL(adres).catch(() => {});
  },
  tarayicidaAc: async (adres) => {
    if (!webAdresiMi(adres)) throw new Error('Not a web address');
    // Here openURL could lead back into this app, so the named browser is used.
    if (Platform.OS === 'android') await uygulamadaAc(adres);
    else await Linking.openURL(adres);
  },
};
