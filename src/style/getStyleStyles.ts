import { atomicMargin, atomicPadding, atomicPosition } from './aralikSiniflari';
import { atomicSizing } from './boyutSiniflari';
import { atomicDisplay, atomicFlex, atomicSvg, atomicTransform } from './duzenSiniflari';
import { atomicBg, atomicBorder, atomicShadow } from './renkSiniflari';
import type { StilTablosu } from './stilTuru';
import { atomicText } from './yaziSiniflari';

/** Every class that a class string can hold. */
export const getStyleStyles: StilTablosu = {
  ...atomicFlex,
  ...atomicPadding,
  ...atomicMargin,
  ...atomicBg,
  ...atomicBorder,
  ...atomicPosition,
  ...atomicText,
  ...atomicSizing,
  ...atomicShadow,
  ...atomicDisplay,
  ...atomicSvg,
  ...atomicTransform,
};
