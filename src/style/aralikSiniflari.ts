/*
 * Builds the class tables for padding, margin and position once, when the module loads. The step
 * lists go through getStyleMulti, which makes one class for each side and step; percentages and
 * single names are spread in beside them. A step that is missing from its list gets no class here,
 * so a new size starts with a number in these lists.
 */
import { getStyleDegiskenler } from './getStyleDegiskenler';
import { getStyleMulti } from './getStyleMulti';
import type { StilTablosu } from './stilTuru';

/**
 * Keys are sides, numbers are steps of 4 points. The 7.5 under `h` becomes "ph-7_5" with a left
 * and right padding of rem(30). A step of 0 adds nothing to the name, so "p" alone is the class
 * for no padding.
 */
const dolguAdimlari = {
  '': [0, 0.25, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 12, 20],
  h: [0, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 7.5, 8, 10],
  v: [0, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 12, 25],
  r: [0, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 12, 15, 16, 20, 24, 28, 29, 30, 32],
  l: [
    0, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 8.5, 9, 10, 11, 12, 14, 16, 17, 18, 19, 20, 22, 23, 25, 28,
    29, 31, 33, 35,
  ],
  b: [0, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 12, 20],
  t: [0, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10, 11, 12, 13, 14, 15, 16, 17, 20, 21, 22],
};

/**
 * Negative steps are spelled out in the name: -1.5 under `l` becomes "ml-eksi-1_5" with a
 * marginLeft of rem(-6).
 */
const boslukAdimlari = {
  '': [1, 2],
  h: [0, 1, 2, 2.5, 3, 4, 5, 6],
  v: [0.5, 1, 1.5, 2, 3, 4],
  r: [-6, -4, -3, -2, 0, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 7, 8],
  l: [-6, -4, -3, -2, -1.5, -1, -0.5, 0, 0.5, 1, 1.5, 2, 3, 4, 5],
  b: [-2, -1, 0, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 8, 10],
  t: [
    -17, -15, -12.5, -12, -10, -4, -3, -2.5, -2, -1.25, -1, -0.5, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6,
    8, 10, 12,
  ],
};

/**
 * The step -9999 is multiplied by 4 like the others, which puts a view far outside the screen.
 */
const konumAdimlari = {
  left: [
    -9999, -1.5, -1, -0.75, -0.5, -0.25, 0, 0.25, 0.5, 0.75, 1, 1.25, 2, 2.5, 3, 4, 5, 5.5, 6, 7.5,
    8, 8.5, 9, 9.5, 10, 10.5, 11.5,
  ],
  right: [-9999, -15, -2, -1.5, -1, -0.5, 0, 1, 1.5, 2, 2.5, 3, 4],
  top: [
    -9999, -17, -16, -15, -14, -13, -12, -11, -10, -9, -8, -7, -4, -3, -2, -1, -0.75, -0.5, -0.25,
    0, 0.25, 0.5, 0.75, 1, 1.25, 1.5, 2, 2.5, 3, 4, 5, 6, 7, 8, 10, 12, 13, 14, 16, 20, 22,
  ],
  bottom: [-9999, -3, -2.5, -2, -1.5, -1, -0.5, 0, 0.5, 1, 1.5, 2, 3, 3.5, 4, 5, 10, 20, 30],
};

const { ustMenuZIndex, ustMenuYukseklik, altMenuHeightSpacing } = getStyleDegiskenler;

/**
 * For 'pl' and 'paddingLeft' this gives "pl-yuzde-1" to "pl-yuzde-3", with '1%' to '3%'.
 */
const yuzdeler = (ad: string, alan: string): StilTablosu =>
  Object.fromEntries([1, 2, 3].map((n) => [`${ad}-yuzde-${n}`, { [alan]: `${n}%` }]));

export const atomicPadding: StilTablosu = {
  ...getStyleMulti(dolguAdimlari, 'p', 'padding'),
  ...yuzdeler('pl', 'paddingLeft'),
  ...yuzdeler('pr', 'paddingRight'),
  // The engine answers these from the insets of the phone.
  'pt-safe': {},
  'pt-safe-or-2': {},
  'pb-safe': {},
  'pb-safe-or-2': {},
  'pb-safe-xl': {},
};

export const atomicMargin: StilTablosu = {
  ...getStyleMulti(boslukAdimlari, 'm', 'margin'),
  'ml-auto': { marginLeft: 'auto' },
  'mt-auto': { marginTop: 'auto' },
  ...yuzdeler('ml', 'marginLeft'),
  ...yuzdeler('mr', 'marginRight'),
};

const zIndexler = Object.fromEntries(
  [1, 2, 3, 4, 5, 10, 11, 20].map((zIndex) => [`z-index-${zIndex}`, { zIndex }]),
);

/**
 * Each edge goes in alone and without a field name, so getStyleMulti takes the field from the
 * edge: 2 under `l` is "left-2" with a left of rem(8). The menu classes are counted from the
 * shared constants: z-index 99 to 102 around the menu's 100, and a bottom of 12 * 4 = 48 above the
 * lower menu.
 */
export const atomicPosition: StilTablosu = {
  ...getStyleMulti({ l: konumAdimlari.left }, 'left'),
  ...getStyleMulti({ r: konumAdimlari.right }, 'right'),
  ...getStyleMulti({ t: konumAdimlari.top }, 'top'),
  ...getStyleMulti({ b: konumAdimlari.bottom }, 'bottom'),
  absolute: { position: 'absolute' },
  relative: { position: 'relative' },
  sticky: { position: 'relative' },
  fixed: { position: 'absolute' },
  ...zIndexler,
  'z-index-menu': { zIndex: ustMenuZIndex },
  'z-index-menu-ust': { zIndex: ustMenuZIndex + 1 },
  'z-index-menu-ust-2': { zIndex: ustMenuZIndex + 2 },
  'z-index-menu-alt': { zIndex: ustMenuZIndex - 1 },
  'z-index-ultra': { zIndex: 99999999999999 },
  'top-menu': { top: ustMenuYukseklik },
  'top-menu-eksi-1': { top: ustMenuYukseklik - 1 },
  'bottom-alt-menu': { bottom: altMenuHeightSpacing * 4 },
  'top-full': { top: '100%' },
  'top-eksi-full': { top: '-100%' },
};
