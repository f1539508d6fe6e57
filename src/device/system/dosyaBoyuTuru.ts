/** Bytes of a file on the phone; 0 when its address leads nowhere any more. */
export type DosyaBoyu = (adres: string) => Promise<number>;
