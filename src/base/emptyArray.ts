/*
 * Looks at the first entry alone: [0, 5] counts as empty too.
 */
import { emptyObject } from './emptyObject';

export const emptyArray = (deger: unknown): boolean =>
  emptyObject(deger) || !(deger as Record<number, unknown>)[0];
