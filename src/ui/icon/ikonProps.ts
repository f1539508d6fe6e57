/*
 * Turns icon props into a class string for the box and a hex colour for the drawing. Both are
 * plain functions of their input, apart from the platform flags that choose the top offset.
 */
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { getStyleRenkler as r } from '../../style/getStyleRenkler';
import { ortakRenkler } from '../../style/renkCiftleri';

/**
 * Each pair is day first, night second; colorFromIkonClassName indexes by that order.
 */
const gunduzGece = {
  ...ortakRenkler,
  siyah: ['#000000', '#ffffff'],
  'siyah-gunduz': ['#000000', '#000000'],
  beyaz: ['#ffffff', '#000000'],
  'beyaz-gunduz': ['#ffffff', '#ffffff'],
  silik: [r.textSilik, r.textSilikGece],
  'silik-gece': [r.textSilik, r.textSilikGece],
  'silik-ters': [r.textSilik, r.textSilikGece],
  'silik-v2': [r.textSilikV2, r.textSilikV2Gece],
  'silik-v3': [r.textSilikV3, r.textSilikV3Gece],
  'silik-light': [r.textSilikLight, r.textSilikLightGece],
  'silik-light-gunduz': [r.textSilikLight, r.textSilikLightGece],
} as const;

export type RenkAdi = keyof typeof gunduzGece;

export type IkonProps = {
  fontSize?: number;
  /** The box is as high as a text line of this size, so that the icon centres on it. */
  fontSizeForHeight?: number;
  color?: RenkAdi;
  silik?: boolean;
  silikV2?: boolean;
  active?: boolean;
  activeKirmizi?: boolean;
  topAndroid?: number;
  topIos?: number;
  topNative?: number;
  top?: number;
  left?: number;
  cevir?: number;
  topWeb?: number;
};

export type IkonTuru = (props: IkonProps) => React.ReactNode;

/** A number as part of a class name: 1.5 is "1_5", -1.5 is "eksi-1_5". */
export function replaceDotForClassName(sayi: number, dorde = false): string {
  // With dorde, 3 becomes 0.75 and then "0_75", since four units make one step of the class scale.
  const deger = dorde ? sayi / 4 : sayi;
  return `${deger < 0 ? 'eksi' : ''}${deger}`.replaceAll('.', '_');
}

export function classFromIkonProps({
  fontSize = 16,
  fontSizeForHeight,
  topAndroid,
  topIos,
  topNative,
  top,
  left,
  cevir,
}: IkonProps): string {
  // The chain uses ||, so a platform value of 0 counts as not given and the next one applies.
  const ust =
    (platformBilgileri.androidP && topAndroid) ||
    (platformBilgileri.iosP && topIos) ||
    topNative ||
    top;
  // Falsy parts drop out, so an offset or turn of 0 adds no class.
  return [
    'dr svg',
    ust && `top-${replaceDotForClassName(ust, true)}`,
    cevir && `rotate-${cevir}`,
    left && `left-${replaceDotForClassName(left, true)}`,
    `w-${replaceDotForClassName(fontSize, true)}`,
    `h-text-${fontSizeForHeight || fontSize}`,
  ]
    .filter(Boolean)
    .join(' ');
}

export function colorFromIkonClassName(
  { color, silik, silikV2, active, activeKirmizi }: IkonProps,
  tema: string,
): string {
  // The first match wins: an explicit color beats the flags, and active beats silik.
  const ad =
    color ||
    (activeKirmizi && 'kirmizi') ||
    (active && 'mavi') ||
    (silikV2 && 'silik-v2') ||
    (silik && 'silik') ||
    'siyah';
  // The own-key check keeps inherited names such as "constructor" from returning something that is
  // not a pair.
  const renkler = Object.hasOwn(gunduzGece, ad) ? gunduzGece[ad] : gunduzGece.siyah;
  return renkler[tema === 'gece' ? 1 : 0];
}
