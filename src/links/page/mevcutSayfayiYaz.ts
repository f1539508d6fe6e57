import { setNativeMevcutSayfa, setNativeMevcutSayfaConverted } from '../../state/genelSlice';
import { sayfaConvertedBox } from '../../state/sayfaConvertedBox';
import { store } from '../../state/store';
import { sayfaBox } from './sayfaBox';

/** Records which page is current, for views and for code outside them. */
export function mevcutSayfayiYaz(sayfa: string, yol: string) {
  store.dispatch(setNativeMevcutSayfa(sayfa));
  sayfaBox.set(sayfa);
  store.dispatch(setNativeMevcutSayfaConverted(yol));
  sayfaConvertedBox.set(yol);
}
