/** One height, padding, corner and size for every chip. */
export const filtreHeight = '';
export const filtrePv = 'pv-1_5';
export const filtreRound = '2';
export const filtreFontSize = 14;

/** Chips are lower than a fingertip. */
export const FILTRE_PAYI = 6;
