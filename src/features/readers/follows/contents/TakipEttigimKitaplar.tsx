/*
 * Renders TakipEttigimIcerikler with turu fixed to "kitaplar", so a caller passes nothing.
 */
import { TakipEttigimIcerikler } from './TakipEttigimIcerikler';

export const TakipEttigimKitaplar = () => <TakipEttigimIcerikler turu="kitaplar" />;
