import type { Sayi } from '../../../records/degerler';
import { gosterimHesapla } from './gosterimHesapla';
import { useReklamPanelConfig } from './useReklamPanelConfig';

/** Estimates the views that a budget buys for a post. */
export function useReklamGosterimHesapla(isVideo: boolean) {
  const { cpm, videoCpm } = useReklamPanelConfig();
  return (butce?: Sayi) => gosterimHesapla(butce, isVideo ? videoCpm : cpm);
}
