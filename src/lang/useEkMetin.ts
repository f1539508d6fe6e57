import type { Dil } from './diller';
import { ekMetinler } from './ekMetinler';
import { metniKoru } from './metinleriKoru';
import { useDilSafe } from './useDilSafe';

type Ekler = typeof ekMetinler;

const okuyucu =
  (sira: 0 | 1 | 2) =>
  <A extends keyof Ekler>(ad: A): Ekler[A][0] =>
    metniKoru(ekMetinler[ad][sira]);
const okuyucular: Record<Dil, ReturnType<typeof okuyucu>> = {
  tr: okuyucu(0),
  en: okuyucu(1),
  az: okuyucu(2),
};

/** Reads a text of our small table in the interface language: `ek('gonderiResmi')`. */
export const useEkMetin = () => okuyucular[useDilSafe()];
