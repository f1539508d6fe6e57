import type { MetinIciResim } from './metinIciResimTuru';

// Browsers stand a view inside a text on the baseline, which makes its line higher than the others.
export const metinIciResim: MetinIciResim = { kutu: { verticalAlign: 'top' }, resim: { top: 0 } };
