import type { Dil } from './diller';
import { ekMetinler } from './ekMetinler';
import { useDilSafe } from './useDilSafe';

const okuyucu = (sira: 0 | 1 | 2) => (ad: keyof typeof ekMetinler) => ekMetinler[ad][sira];
const okuyucular: Record<Dil, ReturnType<typeof okuyucu>> = {
  tr: okuyucu(0),
  en: okuyucu(1),
  az: okuyucu(2),
};

/** Reads a text that the tables lack, in the interface language: `ek('gonderiResmi')`. */
export const useEkMetin = () => okuyucular[useDilSafe()];
