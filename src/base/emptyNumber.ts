/*
 * Tells whether a number is missing: 0.5 and 'abc' are empty, '12' isn't.
 */
import { empty2 } from './empty2';

export const emptyNumber = (deger: unknown) => empty2(deger, true);
