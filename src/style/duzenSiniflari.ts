/*
 * Holds the fixed class tables for flex layout, overflow and opacity, svg boxes and transforms.
 * Single names are written out, numbered families come from `sayili`, and `etkisiz` adds names
 * with an empty style. All of it is built when the module loads and depends on nothing on the
 * phone.
 */
import type { StilTablosu } from './stilTuru';

/**
 * The empty style keeps a name in the table though it sets nothing: 'order-1' becomes an entry
 * with no fields.
 */
const etkisiz = (...adlar: string[]): StilTablosu =>
  Object.fromEntries(adlar.map((ad) => [ad, {}]));
/**
 * The number enters the name unchanged, without adimAdi, so a fraction would keep its point. That
 * is why "gap-0_5" and "gap-1_5" are written out by hand.
 */
const sayili = (ad: string, sayilar: number[], yap: (n: number) => StilTablosu[string]) =>
  Object.fromEntries(sayilar.map((n) => [`${ad}-${n}`, yap(n)]));

/**
 * Gaps are steps of 4 points: "gap-3" is 12 and "gap-1_5" is 6. The numbers of flex, grow and
 * shrink are used as they are.
 */
export const atomicFlex: StilTablosu = {
  'flex-row': { flexDirection: 'row' },
  'flex-row-reverse': { flexDirection: 'row-reverse' },
  'flex-column': { flexDirection: 'column' },
  'flex-column-reverse': { flexDirection: 'column-reverse' },
  'items-center': { alignItems: 'center' },
  'items-start': { alignItems: 'flex-start' },
  'items-end': { alignItems: 'flex-end' },
  'items-baseline': { alignItems: 'baseline' },
  'justify-center': { justifyContent: 'center' },
  'justify-start': { justifyContent: 'flex-start' },
  'justify-end': { justifyContent: 'flex-end' },
  'justify-between': { justifyContent: 'space-between' },
  'justify-around': { justifyContent: 'space-around' },
  'flex-center': { alignItems: 'center', justifyContent: 'center' },
  'self-center': { alignSelf: 'center' },
  'self-start': { alignSelf: 'flex-start' },
  'self-end': { alignSelf: 'flex-end' },
  'flex-wrap': { flexWrap: 'wrap' },
  ...sayili('flex', [1, 2, 3], (flex) => ({ flex })),
  ...sayili('grow', [1, 2, 3], (flexGrow) => ({ flexGrow })),
  ...sayili('shrink', [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10], (flexShrink) => ({ flexShrink })),
  ...sayili('gap', [1, 2, 3, 4, 5, 6, 8, 10, 12], (n) => ({ gap: n * 4 })),
  'gap-0_5': { gap: 2 },
  'gap-1_5': { gap: 6 },
  ...etkisiz('inline-flex', 'order-1', 'order-2', 'order-3', 'order-4', 'order-5', 'order-6'),
};

/**
 * Opacity is named in percent, so "opacity-65" is 0.65. React Native has no overflow for a single
 * axis, so those names stay empty.
 */
export const atomicDisplay: StilTablosu = {
  'overflow-hidden': { overflow: 'hidden' },
  'overflow-scroll': { overflow: 'scroll' },
  'overflow-visible': { overflow: 'visible' },
  ...sayili('opacity', [0, 20, 30, 40, 50, 65, 75, 85, 95, 100], (n) => ({ opacity: n / 100 })),
  ...etkisiz(
    'overflow-auto',
    'overflow-x-auto',
    'overflow-y-auto',
    'overflow-x-scroll',
    'overflow-y-scroll',
    'overflow-x-hidden',
    'overflow-y-hidden',
    'inline-block',
    'scrollbar-hidden',
  ),
};

export const atomicSvg: StilTablosu = {
  svg: { justifyContent: 'center', alignItems: 'center' },
};

/**
 * Each class fills the whole `transform` field, so when two of them are merged as plain objects,
 * the later one replaces the earlier.
 */
export const atomicTransform: StilTablosu = {
  ...sayili('rotate', [0, 1, 2, 3, 6, 12, 45, 90, 180, 270], (n) => ({
    transform: [{ rotate: `${n}deg` }],
  })),
  'scale-x-eksi-1': { transform: [{ scaleX: -1 }] },
  'scale-y-eksi-1': { transform: [{ scaleY: -1 }] },
};
