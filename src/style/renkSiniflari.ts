/*
 * Builds style tables from short lists, with class names as keys and style records as values.
 * Colours and most shadows get a second key with the prefix gece:, which stilMotoru.ts looks up
 * beside the plain name to find the night style. Corners, colours and shadows are built once when
 * the module loads; border widths wait for atomicBorder, which is given the hairline width and
 * joins all three border tables into one.
 */
import { kenarlikRenkleri, zeminRenkleri } from './renkCiftleri';
import type { Stil, StilTablosu } from './stilTuru';

/**
 * With the prefix bg, ana gives two entries: bg-ana with the day colour and gece:bg-ana with the
 * night colour. An undefined colour gets its entry too. typeof zeminRenkleri is the pair type that
 * renkCiftleri.ts doesn't export, so the border table fits as well.
 */
const geceliTablo = (
  onEk: string,
  renkler: typeof zeminRenkleri,
  yap: (renk: string | undefined) => Stil,
): StilTablosu =>
  Object.fromEntries(
    Object.entries(renkler).flatMap(([ad, [gunduz, gece]]) => [
      [`${onEk}-${ad}`, yap(gunduz)],
      [`gece:${onEk}-${ad}`, yap(gece)],
    ]),
  );

export const atomicBg = geceliTablo('bg', zeminRenkleri, (backgroundColor) => ({
  backgroundColor,
}));

export const atomicBorderRenk = geceliTablo('border', kenarlikRenkleri, (borderColor) => ({
  borderColor,
}));

/**
 * A row holds the corner part of the name, the fields it sets and its steps. The underscore is a
 * decimal point: -3_5 is 3.5 × 4 = 14.
 */
const koseler: [kose: string, alanlar: string[], adimlar: [ad: string, deger: number][]][] = [
  [
    '',
    ['borderRadius'],
    [
      ['', 4],
      ['-1', 4],
      ['-2', 8],
      ['-3', 12],
      ['-3_5', 14],
      ['-4', 16],
      ['-6', 24],
      ['-full', 9999],
      ['-none', 0],
    ],
  ],
  ['-t', ['borderTopLeftRadius', 'borderTopRightRadius'], kose(2, 4, 'none')],
  ['-b', ['borderBottomLeftRadius', 'borderBottomRightRadius'], kose(2, 4, 10, 'none')],
  ['-l', ['borderTopLeftRadius', 'borderBottomLeftRadius'], kose(2, 4, 'none')],
  ['-r', ['borderTopRightRadius', 'borderBottomRightRadius'], kose(2, 3, 4, 'none')],
  ['-tl', ['borderTopLeftRadius'], kose(2, 4)],
  ['-tr', ['borderTopRightRadius'], kose(2, 4)],
  ['-bl', ['borderBottomLeftRadius'], kose(2, 4)],
  ['-br', ['borderBottomRightRadius'], kose(2, 4)],
];

/**
 * Has to stay a hoisted function declaration: koseler above calls it while the module loads, and a
 * const would throw there. kose(2, 'none') gives 4 for the bare name, 8 for -2 and 0 for -none.
 */
function kose(...adimlar: (number | 'none')[]): [string, number][] {
  return [
    ['', 4],
    ...adimlar.map((n): [string, number] => (n === 'none' ? ['-none', 0] : [`-${n}`, n * 4])),
  ];
}

export const atomicBorderRounded: StilTablosu = Object.fromEntries(
  koseler.flatMap(([ad, alanlar, adimlar]) =>
    adimlar.map(([adim, deger]) => [
      `rounded${ad}${adim}`,
      Object.fromEntries(alanlar.map((alan) => [alan, deger])),
    ]),
  ),
);

export function atomicBorder(inceCizgi: number): StilTablosu {
  // The bare name takes the hairline, and a number is the width itself, not times four: border-l-4
  // is 4 wide, while rounded-4 has a radius of 16.
  const kalinliklar = (ad: string, alanlar: string[], sayilar: number[]): StilTablosu =>
    Object.fromEntries(
      [['', inceCizgi] as const, ...sayilar.map((n) => [`-${n}`, n] as const)].map(
        ([ek, deger]) => [ad + ek, Object.fromEntries(alanlar.map((alan) => [alan, deger]))],
      ),
    );
  return {
    ...atomicBorderRounded,
    ...atomicBorderRenk,
    ...kalinliklar('border', ['borderWidth'], [0, 1, 2, 3]),
    ...kalinliklar('border-t', ['borderTopWidth'], [0, 2]),
    ...kalinliklar('border-b', ['borderBottomWidth'], [0, 2, 3]),
    ...kalinliklar('border-l', ['borderLeftWidth'], [0, 2, 3, 4]),
    ...kalinliklar('border-r', ['borderRightWidth'], [0, 2, 3]),
    ...kalinliklar('border-v', ['borderTopWidth', 'borderBottomWidth'], [0]),
    ...kalinliklar('border-h', ['borderLeftWidth', 'borderRightWidth'], [0]),
  };
}

const golge = (renk: string, saydamlik: number): Stil => ({
  shadowColor: `rgb(${renk} / ${saydamlik})`,
  shadowOpacity: saydamlik,
  shadowOffset: { width: 0, height: 1 },
  shadowRadius: 1,
});
const golgeler = [
  ['shadow-sm', 0.05],
  ['shadow', 0.1],
  ['shadow-md', 0.1],
  ['shadow-lg', 0.1],
  ['shadow-xl', 0.1],
] as const;

/**
 * shadow-2xl has no gece: entry, so the engine keeps its day style at night.
 */
export const atomicShadow: StilTablosu = {
  ...Object.fromEntries(
    golgeler.flatMap(([ad, saydamlik]) => [
      [ad, golge('0 0 0', saydamlik)],
      [`gece:${ad}`, golge('255 255 255', saydamlik)],
    ]),
  ),
  'shadow-2xl': golge('0 0 0', 0.25),
};
