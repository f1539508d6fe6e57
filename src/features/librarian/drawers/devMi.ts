import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import type { YonetimMenusu } from './yonetimMenusu';

/** Whether the entries for the app's makers show. */
export const devMi = ({ yetkiDev }: YonetimMenusu) => !!yetkiDev || derlemeBilgileri.beta;
