import { Asset } from 'expo-asset';
import { onizleme } from '../../base/platform/onizleme';
import { androidFontlari, iosFontlari } from './fontAdlari';

/**
 * The keys must equal the `dosya` texts in `fontAdlari` letter for letter. The paths are written
 * out because the bundler can follow `require` only with a fixed text.
 */
const dosyalar: Record<string, number> = {
  'node_modules/@expo-google-fonts/inter/300Light/Inter_300Light.ttf': require('@expo-google-fonts/inter/300Light/Inter_300Light.ttf'),
  'node_modules/@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf': require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf'),
  'node_modules/@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf': require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf'),
  'node_modules/@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf': require('@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf'),
  'node_modules/@expo-google-fonts/inter/900Black/Inter_900Black.ttf': require('@expo-google-fonts/inter/900Black/Inter_900Black.ttf'),
  'node_modules/@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf': require('@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf'),
  'assets/fonts/Lato-Regular.ttf': require('../../../assets/fonts/Lato-Regular.ttf'),
  'assets/fonts/Lato-Bold.ttf': require('../../../assets/fonts/Lato-Bold.ttf'),
};

/** Gives the browser the fonts under the names that the phone knows them by. */
export function fontlariYukle() {
  const aileler = onizleme.os === 'android' ? androidFontlari : iosFontlari;
  const kurallar = Object.entries(aileler).flatMap(([aile, yuzler]) =>
    yuzler.map(({ dosya, weight, style }) => {
      const modul = dosyalar[dosya];
      const adres = modul === undefined ? '' : Asset.fromModule(modul).uri;
      // `Inter` gives four rules under one name, told apart by weight, while `Inter-Light` gives
      // one. `block` hides text for a short while as its font loads, instead of showing another
      // font first.
      return `@font-face{font-family:"${aile}";src:url("${adres}");font-weight:${weight};font-style:${style};font-display:block}`;
    }),
  );
  const stil = document.createElement('style');
  stil.textContent = kurallar.join('\n');
  document.head.append(stil);
}
