/*
 * Makes the text part of the style sheet: sizes, colours, fonts, alignment, decoration and
 * spacing. Sizes and colours do not depend on the platform and are built once at import;
 * atomicText joins them with the fonts, whose family names differ between iOS and Android.
 */
import type { androidFontlari, iosFontlari } from '../device/screen/fontAdlari';
import { getLineHeight } from './getLineHeight';
import { getStyleRenkler } from './getStyleRenkler';
import { rem } from './rem';
import { yaziRenkleri } from './renkCiftleri';
import type { StilTablosu } from './stilTuru';

/**
 * Every size from 5 to 30, then a few larger ones; a size missing here has no `text-` class.
 */
const boylar = [...Array.from({ length: 26 }, (_, i) => i + 5), 32, 34, 36, 40, 44, 50, 55, 100];

export const atomicTextSizing: StilTablosu = Object.fromEntries(
  boylar.flatMap((n) => {
    // One line's height, shared by the classes below: the shortened texts are 1, 3 or 5 whole
    // lines high, so no line is cut through.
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

/**
 * Plain `text-X` changes at night through its `gece:` entry. The `-gunduz` form has no such entry,
 * and the `-gece` form has the same colour in both, so those two name a fixed colour.
 */
export const atomicTextColor: StilTablosu = Object.fromEntries(
  Object.entries(yaziRenkleri).flatMap(([ad, [gunduz, gece]]) => [
    [`text-${ad}`, { color: gunduz }],
    [`text-${ad}-gunduz`, { color: gunduz }],
    [`gece:text-${ad}`, { color: gece }],
    [`text-${ad}-gece`, { color: gece }],
    [`gece:text-${ad}-gece`, { color: gece }],
  ]),
);

/**
 * The family names are typed as keys of the two font tables, so a name that is not in its table
 * fails to compile.
 */
const fontlar: [
  ad: string,
  ios: keyof typeof iosFontlari,
  android: keyof typeof androidFontlari,
  fontWeight: '300' | '400' | '500' | '700' | '900',
][] = [
  ['font', 'Inter-Regular', 'Inter_400Regular', '400'],
  ['font-normal', 'Inter-Regular', 'Inter_400Regular', '400'],
  ['font-light', 'Inter-Light', 'Inter_300Light', '300'],
  ['font-medium', 'Inter-Medium', 'Inter_500Medium', '500'],
  ['font-bold', 'Inter-Bold', 'Inter_700Bold', '700'],
  ['font-black', 'Inter-Black', 'Inter_900Black', '900'],
  ['font-italic', 'Inter-Italic', 'Inter_400Regular_Italic', '400'],
  ['font-lato', 'Lato-Regular', 'Lato_RegularBold', '400'],
  ['font-lato-bold', 'Lato-Bold', 'Lato_700Bold', '700'],
];

function fontSiniflari(iosP: boolean): StilTablosu {
  const siniflar: StilTablosu = Object.fromEntries(
    fontlar.map(([ad, ios, android, fontWeight]) => [
      ad,
      { fontFamily: iosP ? ios : android, fontWeight },
    ]),
  );
  // The base text is the regular font at size 16 with its line height; day and night differ in
  // colour alone.
  const temelYazi = (color: string) => ({
    ...siniflar.font,
    ...atomicTextSizing['text-16'],
    color,
    maxWidth: '100%' as const,
  });
  // The italic entry must follow the spread, since it replaces the one from there with a copy that
  // adds fontStyle.
  return {
    ...siniflar,
    'font-italic': { ...siniflar['font-italic'], fontStyle: 'italic' },
    text: temelYazi(getStyleRenkler.text),
    'gece:text': temelYazi(getStyleRenkler.textGece),
  };
}

/**
 * Negative values draw the letters together, positive ones spread them.
 */
const harfAraliklari: [ad: string, letterSpacing: number][] = [
  ['tighter', -0.5],
  ['tight', -0.25],
  ['normal', 0],
  ['wide', 0.75],
  ['wider', 1.5],
  ['widest', 3],
];

/**
 * On equal names the later entry wins, so the sizes and colours at the end override what stands
 * above. `leading-` numbers are used as they are, while `text-` sizes go through rem. An empty
 * style keeps a class name known without setting anything.
 */
export const atomicText = (iosP: boolean): StilTablosu => ({
  ...fontSiniflari(iosP),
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
    [10, 13, 14, 15, 16, 17, 18, 20, 21, 22, 24, 28].map((n) => [
      `leading-${n}`,
      { lineHeight: n },
    ]),
  ),
  ...Object.fromEntries(
    harfAraliklari.map(([ad, letterSpacing]) => [`letter-${ad}`, { letterSpacing }]),
  ),
  'text-alt': {},
  truncate: {},
  'user-select-none': {},
  ...atomicTextSizing,
  ...atomicTextColor,
});
