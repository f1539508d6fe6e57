import { type AltTabAdi, nativeAltTablar } from './nativeAltTablar';

/** The tab whose stack the next link opens its page in. */
export let nativeAltTabFocusedTab: AltTabAdi = nativeAltTablar.AkisUst;

export function changeNativeAltTabFocusedTab(sekme: AltTabAdi) {
  if (sekme !== nativeAltTabFocusedTab) nativeAltTabFocusedTab = sekme;
}
