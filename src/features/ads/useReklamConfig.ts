import { useIstekGetCache } from '../../api/useIstekGetCache';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';

export type SabitReklam = { id?: string; kucuk?: boolean };

export type ReklamConfig = {
  /** Ads of the network are on. */
  disReklamlar?: boolean;
  /** Members may advertise: their entries show. */
  isPanelActive?: boolean;
  yonetimYetki?: boolean;
  /** The banner over the tab bar. */
  altSabitReklam?: { native?: SabitReklam; web?: SabitReklam };
};

const varsayilan: ReklamConfig = {
  disReklamlar: true,
  isPanelActive: derlemeBilgileri.beta,
  yonetimYetki: false,
};
const birKez = { disableAutoRevalidate: true };

/** What the service says about ads. */
export function useReklamConfig(): ReklamConfig {
  const { sonuc } = useIstekGetCache<{ config?: ReklamConfig }>('v2/rlm/config', undefined, birKez);
  return sonuc?._sonuc?.config ?? varsayilan;
}
