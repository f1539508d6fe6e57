/**
 * The answer comes as a promise; `dinle` returns what stops the listening.
 */
export type EkranOkuyucu = {
  acikMi: () => Promise<boolean>;
  dinle: (degisti: (acik: boolean) => void) => () => void;
};
