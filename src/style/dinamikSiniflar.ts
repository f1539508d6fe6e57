/*
 * Pairs class names with functions that work out a style from the window, the centre column and
 * the insets, and lists the names that have no effect. Most functions come from `uzunluk`, which
 * yields one field, or no style at all when the value it needs wasn't supplied. The caller gives
 * the height of the top menu once, and the functions keep it.
 */
import type { Bp } from './bp';
import type { Stil } from './stilTuru';
import type { Tema } from './tema';
import { uiKapakOlcusu } from './uiKapakOlcusu';

/** What a view reads of its surroundings; absent where its classes don't ask. */
export type OrtamDegerleri = {
  bp?: Bp;
  tema?: Tema;
  orta?: number;
  /**
   * The two insets are required, unlike the other values, so the classes for the safe edges can
   * add and compare them without a check.
   */
  ust: number;
  alt: number;
  genislik?: number;
  yukseklik?: number;
};

export type DinamikStil = (ortam: OrtamDegerleri) => Stil | undefined;

/** A length that follows the surroundings; nothing in a view that doesn't read them. */
const uzunluk =
  (alan: string, hesapla: (ortam: OrtamDegerleri) => number | undefined): DinamikStil =>
  (ortam) => {
    // Only undefined means absent. A test for falsy values would also drop a real length of 0,
    // such as the padding of a phone without an inset.
    const deger = hesapla(ortam);
    return deger === undefined ? undefined : { [alan]: deger };
  };

/**
 * 0.75 of 360 is 270. An absent length stays absent; multiplied, it would become NaN.
 */
const payi = (deger: number | undefined, pay: number) =>
  deger === undefined ? undefined : deger * pay;

/**
 * Each percentage becomes one class: the first row gives "w-100vw" and "w-75vw".
 */
const pencereSiniflari: [onEk: string, alan: string, yuzdeler: number[]][] = [
  ['w', 'width', [100, 75]],
  ['max-w', 'maxWidth', [90, 30, 40]],
  ['h', 'height', [100, 25, 50, 75, 80]],
  ['min-h', 'minHeight', [100, 60, 75, 90]],
  ['max-h', 'maxHeight', [60, 70, 75]],
];

/** The classes whose values follow the window, the centre column and the phone's edges. */
export function dinamikSiniflar(ustMenuYuksekligi: number): [ad: string, stil: DinamikStil][] {
  // A window 800 high under a menu of 56 leaves 744.
  const menusuz = ({ yukseklik }: OrtamDegerleri) =>
    yukseklik === undefined ? undefined : yukseklik - ustMenuYuksekligi;
  // Prefixes that end in "w" take a share of the width, the others of the height. okunanOrtam
  // looks for "vw", "vh", "safe", "orta-width" and "h-kapak-resmi" in class strings, so a new name
  // must contain the piece that stands for the value it reads. The "or-2" classes keep at least 8
  // points: an inset of 0 gives 8, one of 47 stays 47.
  return [
    ...pencereSiniflari.flatMap(([onEk, alan, yuzdeler]) =>
      yuzdeler.map((yuzde): [string, DinamikStil] =>
        onEk.endsWith('w')
          ? [`${onEk}-${yuzde}vw`, uzunluk(alan, (o) => payi(o.genislik, yuzde / 100))]
          : [`${onEk}-${yuzde}vh`, uzunluk(alan, (o) => payi(o.yukseklik, yuzde / 100))],
      ),
    ),
    ['h-100vh-eksi-ust-yukseklik', uzunluk('height', menusuz)],
    ['min-h-100vh-eksi-ust-yukseklik', uzunluk('minHeight', menusuz)],
    ['orta-width', uzunluk('width', ({ orta }) => orta)],
    ['orta-width-kucuk', uzunluk('width', ({ orta }) => payi(orta, 0.8))],
    ['h-kapak-resmi', uzunluk('height', ({ orta }) => payi(orta, uiKapakOlcusu))],
    ['container', () => ({ width: '100%' })],
    ['pt-safe', uzunluk('paddingTop', ({ ust }) => ust)],
    ['pt-safe-or-2', uzunluk('paddingTop', ({ ust }) => Math.max(ust, 8))],
    ['pb-safe', uzunluk('paddingBottom', ({ alt }) => alt)],
    ['pb-safe-or-2', uzunluk('paddingBottom', ({ alt }) => Math.max(alt, 8))],
    ['pb-safe-xl', uzunluk('paddingBottom', ({ alt }) => alt + 16)],
    ['top-safe', uzunluk('top', ({ ust }) => ust)],
  ];
}

/** Known names that mean something on the web site only. */
export const etkisizSiniflar = [
  'bg-gradient-rewind',
  'bg-gradient-yillik-foto',
  'web-linear-top-to-bottom-shadow',
  'web-backdrop-filter',
  'dr',
  'resize-none',
  'cursor',
  'cursor-default',
  'cursor-text',
  'cursor-disabled',
  'no-context-menu',
  'gece',
  'gunduz',
  'renkli',
  'logo',
  'logo-splash',
  'inline-block',
  'placeholder-silik',
  'ck-content',
  'bg-blur',
  ...['width', 'height', 'opacity', 'all', 'transform', 'background-color', 'border', 'color'].map(
    (ad) => `transition-${ad}`,
  ),
  ...['0_2s', '0_3s', '0_5s', '1s', '2s'].map((sure) => `transition-${sure}`),
  ...['in', 'out', 'in-out'].map((ad) => `transition-timing-ease-${ad}`),
  ...[1, 2, 3, 4, 5, 6, 7].map((n) => `satirSayisi-${n}`),
];
