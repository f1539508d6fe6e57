// The three cells under the status: an icon over a word.
export const hucre = 'flex-1 items-center pv-2 rounded-2 active:bg-button-selected';
export const hucreIkonu = 'flex-row flex-center h-5';
export const hucreYazisi = 'text-center letter-tight mt-1';
