import { fontAilesi, fontlar } from './fontAdlari';
import { getLineHeight } from './getLineHeight';
import { getStyleRenkler } from './getStyleRenkler';
import { rem } from './rem';
import { yaziRenkleri } from './renkCiftleri';
import type { StilTablosu } from './stilTuru';

const boylar = [...Array.from({ length: 26 }, (_, i) => i + 5), 32, 34, 36, 40, 44, 50, 55, 100];

export const atomicTextSizing: StilTablosu = Object.fromEntries(
  boylar.flatMap((n) => {
    const satir = rem(getLineHeight(n));
    return [
      [`text-${n}`, { fontSize: rem(n), lineHeight: satir }],
      [`text-${n}-metin-kisalt-kisa`, { height: satir }],
      [`text-${n}-metin-kisalt`, { height: satir * 3 }],
      [`text-${n}-metin-kisalt-uzun`, { height: satir * 5 }],
      [`h-text-${n}`, { height: satir }],
    ];
  }),
);

export const atomicTextColor: StilTablosu = Object.fromEntries(
  Object.entries(yaziRenkleri).flatMap(([ad, [gunduz, gece]]) => [
    [`text-${ad}`, { color: gunduz }],
    [`text-${ad}-gunduz`, { color: gunduz }],
    [`gece:text-${ad}`, { color: gece }],
    [`text-${ad}-gece`, { color: gece }],
    [`gece:text-${ad}-gece`, { color: gece }],
  ]),
);

const temelYazi = (color: string) => ({
  fontFamily: fontAilesi('Inter-Regular', 'Inter_400Regular'),
  fontSize: 16,
  lineHeight: getLineHeight(16),
  fontWeight: '400' as const,
  color,
  maxWidth: '100%' as const,
});

const harfAraliklari: [ad: string, letterSpacing: number][] = [
  ['tighter', -0.5],
  ['tight', -0.25],
  ['normal', 0],
  ['wide', 0.75],
  ['wider', 1.5],
  ['widest', 3],
];

export const atomicText: StilTablosu = {
  ...Object.fromEntries(
    fontlar.map(([ad, ios, android, fontWeight]) => [
      ad,
      { fontFamily: fontAilesi(ios, android), fontWeight },
    ]),
  ),
  'font-italic': {
    fontFamily: fontAilesi('Inter-Italic', 'Inter_400Regular_Italic'),
    fontWeight: '400',
    fontStyle: 'italic',
  },
  text: temelYazi(getStyleRenkler.text),
  'gece:text': temelYazi(getStyleRenkler.textGece),
  'text-left': { textAlign: 'left' },
  'text-center': { textAlign: 'center' },
  'text-right': { textAlign: 'right' },
  'text-inherit': { color: 'inherit' },
  'text-transparent': { color: 'transparent' },
  underline: { textDecorationLine: 'underline' },
  'no-underline': { textDecorationLine: 'none' },
  'text-ustu-cizili': { textDecorationLine: 'line-through', textDecorationStyle: 'solid' },
  'leading-none': { lineHeight: 1 },
  ...Object.fromEntries(
    [10, 13, 14, 15, 16, 17, 18, 20, 21, 22, 24].map((n) => [`leading-${n}`, { lineHeight: n }]),
  ),
  ...Object.fromEntries(
    harfAraliklari.map(([ad, letterSpacing]) => [`letter-${ad}`, { letterSpacing }]),
  ),
  'text-alt': {},
  truncate: {},
  'user-select-none': {},
  ...atomicTextSizing,
  ...atomicTextColor,
};
