/*
 * Shows the shared content list set to topics, muted ones.
 */
import { TakipEttigimIcerikler } from './TakipEttigimIcerikler';

export const SessizeAldigimKonular = () => <TakipEttigimIcerikler turu="konular" isSessiz />;
