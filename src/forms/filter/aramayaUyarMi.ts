// Plain lower-casing turns İ into i with a loose dot, and leaves ı apart from i.
const duzlestir = (yazi: string) =>
  yazi
    .replace(/[İIı]/g, 'i')
    .toLowerCase()
    .replace(/\u0307/g, '');

/** Whether an option's text holds what was typed into a search field. */
export const aramayaUyarMi = (yazi: string, arama: string) =>
  yazi.toLowerCase().includes(arama.toLowerCase()) || duzlestir(yazi).includes(duzlestir(arama));
