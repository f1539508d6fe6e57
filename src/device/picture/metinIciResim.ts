import type { MetinIciResim } from './metinIciResimTuru';

/** Where the small picture of a mention stands in its line. */
export const metinIciResim: MetinIciResim = {};
