import { type AltTabAdi, nativeAltTablar } from '../../base/nativeAltTablar';

let odaktaki: AltTabAdi = nativeAltTablar.AkisUst;

/** The tab whose stack the next link opens its page in. */
export const nativeAltTabFocusedTab = () => odaktaki;

export function changeNativeAltTabFocusedTab(sekme: AltTabAdi) {
  odaktaki = sekme;
}
