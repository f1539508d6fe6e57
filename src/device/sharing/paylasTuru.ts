/** Opens the phone's share sheet; true when the reader shared. */
export type Paylas = (adres: string) => Promise<boolean>;
