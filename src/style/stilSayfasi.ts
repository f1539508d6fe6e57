import { atomicMargin, atomicPadding, atomicPosition } from './aralikSiniflari';
import { atomicSizing } from './boyutSiniflari';
import { atomicDisplay, atomicFlex, atomicSvg, atomicTransform } from './duzenSiniflari';
import { atomicBg, atomicBorder, atomicShadow } from './renkSiniflari';
import type { StilTablosu } from './stilTuru';
import type { ustMenuOlculeri } from './ustMenuOlculeri';
import { atomicText } from './yaziSiniflari';

/** What the sheet takes from the phone. */
export type StilCihazi = {
  iosP: boolean;
  /** The thinnest line that the phone can draw. */
  inceCizgi: number;
  ustMenu: ReturnType<typeof ustMenuOlculeri>;
};

/** Every class that a class string can hold. An entry "gece:X" is what X becomes at night. */
export const stilSayfasi = ({ iosP, inceCizgi, ustMenu }: StilCihazi): StilTablosu => ({
  ...atomicFlex,
  ...atomicPadding,
  ...atomicMargin,
  ...atomicBg,
  ...atomicBorder(inceCizgi),
  ...atomicPosition,
  ...atomicText(iosP),
  ...atomicSizing(ustMenu),
  ...atomicShadow,
  ...atomicDisplay,
  ...atomicSvg,
  ...atomicTransform,
});
