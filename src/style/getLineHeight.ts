/*
 * Gives the line height for a font size.
 */
import { getStyleDegiskenler as d } from './getStyleDegiskenler';

/**
 * Both factors are 1.32 now: 20 gives 26.4.
 */
export const getLineHeight = (boy: number): number =>
  boy * (boy >= d.sizeForButukLineHeight ? d.lineHeightOraniForBuyuk : d.lineHeightOrani);
