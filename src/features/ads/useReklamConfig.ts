import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';

const ilkAyarlar = { isPanelActive: derlemeBilgileri.beta };

/** What the service says about ads; until it does, advertisers see their pages in beta builds only. */
export const useReklamConfig = () => ilkAyarlar;
