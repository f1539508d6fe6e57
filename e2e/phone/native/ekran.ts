import type { Dugum } from './Dugum';

export const EKRAN = { en: 390, boy: 844 };

/** Views that the phone shows in a window of their own, above all others. */
export const pencereMi = ({ tur }: Dugum) => /^(RCTModalHostView|RNSFullWindowOverlay)$/.test(tur);
