/** Whether an address on the phone still leads to a file. */
export type DosyaVarMi = (adres: string) => Promise<boolean>;
