/*
 * Shows the shared content list set to authors, muted ones.
 */
import { TakipEttigimIcerikler } from './TakipEttigimIcerikler';

export const SessizeAldigimYazarlar = () => <TakipEttigimIcerikler turu="yazarlar" isSessiz />;
