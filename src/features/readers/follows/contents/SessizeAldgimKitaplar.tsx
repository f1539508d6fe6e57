/*
 * Shows the shared content list set to books, muted ones.
 */
import { TakipEttigimIcerikler } from './TakipEttigimIcerikler';

export const SessizeAldgimKitaplar = () => <TakipEttigimIcerikler turu="kitaplar" isSessiz />;
