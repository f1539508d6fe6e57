import { nu } from './nu';

/** A field of a reply as a whole number: what is no number counts as none. */
export const sayisi = (deger: unknown): number => nu(deger) || 0;
