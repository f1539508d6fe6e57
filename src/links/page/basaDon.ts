import { nativeAltTablar } from '../../base/nativeAltTablar';
import { mevcutSayfayiYaz } from './mevcutSayfayiYaz';
import { changeNativeAltTabFocusedTab } from './nativeAltTabFocusedTab';

/** Records where a rebuilt navigator starts: it tells of changes only. */
export function basaDon() {
  changeNativeAltTabFocusedTab(nativeAltTablar.AkisUst);
  mevcutSayfayiYaz('akis', 'akis');
}
