/** The whole-number part: 0 for what is missing, NaN for what is no number. */
export const nu = (deger: unknown): number => (deger ? Math.floor(Number(deger)) : 0);
