import { deepEqual } from 'fast-equals';

/** Deep equality by content; functions by identity. */
export const objectEsitMi = (a: unknown, b: unknown): boolean => deepEqual(a, b);
