/*
 * Renders TakipEttigimIcerikler with turu fixed to "yazarlar", so a caller passes nothing.
 */
import { TakipEttigimIcerikler } from './TakipEttigimIcerikler';

export const TakipEttigimYazarlar = () => <TakipEttigimIcerikler turu="yazarlar" />;
