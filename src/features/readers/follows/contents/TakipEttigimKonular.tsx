/*
 * Renders TakipEttigimIcerikler with turu fixed to "konular", so a caller passes nothing.
 */
import { TakipEttigimIcerikler } from './TakipEttigimIcerikler';

export const TakipEttigimKonular = () => <TakipEttigimIcerikler turu="konular" />;
