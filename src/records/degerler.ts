// Counts, ids and flags come as numbers in some replies, as texts in others: read them with `nu`.
export type Sayi = string | number;
export type Isaret = string | number | boolean;
