/*
 * Builds the table of width and height classes, with their least and greatest values. Most come
 * from the step lists through getStyleMultiSizing; percentages and fixed names are spread in after
 * them and would win over an equal name. The table is made by a function because the heights of
 * the top menu come from the caller, while the height of the lower menu comes from the shared
 * constants.
 */
import { getStyleDegiskenler } from './getStyleDegiskenler';
import { getStyleMultiSizing } from './getStyleMultiSizing';
import type { StilTablosu } from './stilTuru';
import type { ustMenuOlculeri } from './ustMenuOlculeri';

/**
 * Each key is both the start of the class name and the choice of a maker in getStyleMultiSizing,
 * so a new key needs a maker there too. "whk-4" is rem(16) wide and 1.5 times as high.
 */
const boyutAdimlari = {
  whk: [
    4, 5, 6, 7, 8, 9, 10, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29,
    30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 48, 50, 56, 58, 62.5, 70.5, 75, 81,
  ],
  w: [
    0, 0.5, 1, 1.5, 2, 2.5, 2.75, 3, 3.25, 3.5, 3.75, 4, 4.25, 4.5, 4.75, 4.875, 5, 5.25, 5.5, 5.75,
    6, 6.25, 6.5, 6.75, 7, 7.25, 7.5, 8, 8.5, 9, 9.25, 10, 11, 12, 12.5, 12.75, 13, 13.75, 15, 16,
    17, 18, 20, 22, 25, 28, 30, 35, 36, 40, 50, 60, 70, 75, 80, 100, 125, 200, 300,
  ],
  h: [
    0, 0.5, 1, 1.5, 2, 2.75, 3, 3.25, 3.5, 3.75, 4, 4.125, 4.25, 4.5, 4.875, 5, 5.25, 5.5, 5.625,
    5.75, 6, 6.25, 6.375, 6.5, 6.75, 7, 7.5, 8, 8.25, 8.5, 8.625, 9, 9.375, 9.75, 10, 10.125, 10.5,
    11, 11.25, 12, 12.5, 12.75, 13, 14, 15, 16, 16.5, 17, 18, 19.125, 20, 20.625, 22.5, 25, 35,
    37.5, 37.75, 50, 60, 62.5, 70, 75, 80, 85, 100, 125,
  ],
  'min-w': [4, 5, 6, 10, 12, 20, 25, 30, 40, 60, 80, 100],
  'min-h': [1, 3, 4, 5, 6, 8, 9, 10, 11, 12, 13, 16, 18, 22.5, 23, 25, 30, 40, 50, 100],
  'max-w': [25, 30, 40, 50, 55, 60, 75, 80, 100, 120, 200, 225, 250, 300, 400],
  'max-h': [
    0, 5, 6, 10, 11.25, 14.625, 16.75, 22.5, 24, 28, 30, 33.75, 36, 36.75, 38.25, 39.25, 42, 44.5,
    45, 48, 51, 60, 63.75, 66, 70, 75,
  ],
  wh: [
    0, 1, 1.5, 2, 2.5, 3, 4, 4.5, 5, 5.5, 6, 6.75, 7, 8, 9, 9.5, 10, 11, 12, 12.5, 13, 14, 15, 16,
    18, 20, 21.5, 22, 24, 25, 25.5, 26.5, 30, 31, 31.5, 35, 40, 50, 60,
  ],
};

/**
 * Unlike steps, percentages go into the name as they are: 48 for 'max-w' is "max-w-yuzde-48" with
 * '48%'.
 */
const yuzdeler = (ad: string, alan: string, sayilar: number[]): StilTablosu =>
  Object.fromEntries(sayilar.map((n) => [`${ad}-yuzde-${n}`, { [alan]: `${n}%` }]));

/**
 * Step 0 of the lists makes the bare names "w" and "h", which is why "h-0" is written out here.
 * The px classes and the 5 in "h-ust-menu-arti-5" are points, not steps of 4. "h-alt-menu" is 12 *
 * 4 = 48.
 */
export const atomicSizing = (ustMenu: ReturnType<typeof ustMenuOlculeri>): StilTablosu => ({
  ...getStyleMultiSizing(boyutAdimlari),
  'w-full': { width: '100%' },
  'h-full': { height: '100%' },
  'wh-full': { width: '100%', height: '100%' },
  'max-w-full': { maxWidth: '100%' },
  'max-h-full': { maxHeight: '100%' },
  'min-w-full': { minWidth: '100%' },
  'min-h-full': { minHeight: '100%' },
  'max-h-auto': { maxHeight: '100%' },
  'w-auto': { width: 'auto' },
  'h-auto': { height: 'auto' },
  'h-0': { height: 0 },
  'w-px': { width: 1 },
  'h-px': { height: 1 },
  'max-h-px': { maxHeight: 1 },
  ...yuzdeler('w', 'width', [3, 5, 10, 15, 20, 25, 30, 40, 48, 65, 75]),
  ...yuzdeler('h', 'height', [50, 75]),
  ...yuzdeler('max-w', 'maxWidth', [30, 45, 48, 50, 70, 75, 90]),
  ...yuzdeler('min-w', 'minWidth', [50, 90]),
  'h-ust-menu': { height: ustMenu.yukseklik },
  'h-ust-menu-ham': { height: ustMenu.yukseklikHam },
  'h-ust-menu-arti-5': { height: ustMenu.yukseklikHam + 5 },
  'h-alt-menu': { height: getStyleDegiskenler.altMenuHeightSpacing * 4 },
});
