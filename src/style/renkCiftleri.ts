/*
 * Pairs colour names with a day and a night value, in one table each for backgrounds, borders and
 * texts. Each table starts with a spread of the shared pairs and then adds its own names, so a
 * name repeated further down replaces the shared pair. The tables hold data only: geceliTablo in
 * renkSiniflari.ts turns a background or border pair into a plain class for the day and one with
 * the prefix gece: for the night, so a new name in those two becomes a pair of classes without
 * further code.
 */
import { getStyleRenkler as r } from './getStyleRenkler';

/** [day, night] */
type Ciftler = Record<string, readonly [gunduz: string | undefined, gece: string | undefined]>;

// "-gunduz" keeps the day colour in both themes, "-gece" the night colour, "-ters" swaps the two.

/** The same for backgrounds, borders, texts and icons. */
export const ortakRenkler = {
  gri: [r.gri, r.griGece],
  'gri-v2': [r.griV2, r.griV2Gece],
  'gri-v3': [r.griV3, r.griV3Gece],
  mavi: [r.mavi, r.maviGece],
  'mavi-silik': [r.maviSilik, r.maviSilikGece],
  kirmizi: [r.kirmizi, r.kirmiziGece],
  'kirmizi-silik': [r.kirmiziSilik, r.kirmiziSilikGece],
  yesil: [r.yesil, r.yesilGece],
  turuncu: [r.turuncu, r.turuncuGece],
  alinti: [r.alinti, r.alintiGece],
  'button-hover': [r.buttonHover, r.buttonHoverGece],
} as const satisfies Ciftler;

/**
 * The place in the pair decides the theme: ana is #ffffff by day and #121212 by night, and
 * ana-ters turns that round. siyah follows the text colours here, where the border and text tables
 * use plain black and white.
 */
export const zeminRenkleri: Ciftler = {
  ...ortakRenkler,
  ana: [r.ana, r.anaGece],
  'ana-gunduz': [r.ana, r.ana],
  'ana-ters': [r.anaGece, r.ana],
  sayfa: [r.sayfa, r.sayfaGece],
  beyaz: [r.beyaz, r.beyazGece],
  'beyaz-v2': [r.beyazV2, r.beyazV2Gece],
  'gri-light': [r.griLight, r.griLightGece],
  siyah: [r.text, r.textGece],
  'siyah-gunduz': ['#000000', '#000000'],
  text: [r.text, r.textGece],
  'text-silik': [r.textSilik, r.textSilikGece],
  'text-silik-gunduz': [r.textSilik, r.textSilik],
  'text-silik-gece': [r.textSilikGece, r.textSilikGece],
  'text-silik-ters': [r.textSilikGece, r.textSilik],
  'text-silik-v2': [r.textSilikV2, r.textSilikV2Gece],
  'text-silik-v3': [r.textSilikV3, r.textSilikV3Gece],
  cizgi: [r.cizgiNative, r.cizgiNativeGece],
  'alinti-acik': [r.alintiAcik, r.alintiAcikGece],
  'alinti-baskin': [r.alintiBaskin, r.alintiBaskinGece],
  'button-selected': [r.buttonSelected, r.buttonSelectedGece],
  'button-disabled': [r.buttonDisabled, r.buttonDisabledGece],
  'overflow-color': [r.overflowColor, r.overflowColorGece],
  'overflow-color-v2': [r.overflowColorV2, r.overflowColorV2Gece],
  transparent: ['transparent', 'transparent'],
};

/**
 * A pair of undefined still makes a class: border-siyah-gunduz is a known name with borderColor:
 * undefined, and Object.assign in stilMotoru.ts copies that over a border colour from earlier in
 * the string.
 */
export const kenarlikRenkleri: Ciftler = {
  ...ortakRenkler,
  ana: [r.ana, r.anaGece],
  'ana-ters': [r.anaGece, r.ana],
  sayfa: [r.sayfa, r.sayfaGece],
  beyaz: [r.beyaz, r.beyazGece],
  'beyaz-gunduz': [r.beyaz, r.beyaz],
  siyah: ['#000', '#fff'],
  'siyah-gunduz': [undefined, undefined],
  silik: [r.textSilik, r.textSilikGece],
  'silik-gece': [r.textSilikGece, r.textSilikGece],
  'silik-ters': [r.textSilikGece, r.textSilik],
  'silik-v2': [r.textSilikV2, r.textSilikV2Gece],
  'silik-v3': [r.textSilikV3, r.textSilikV3Gece],
  cizgi: [r.cizgiNative, r.cizgiNativeGece],
  'cizgi-thin': [r.cizgiThinNative, r.cizgiThinNativeGece],
  'cizgi-baskin': [r.cizgiBaskin, r.cizgiBaskinGece],
  'alinti-baskin': [r.alintiBaskin, r.alintiBaskinGece],
  'button-selected': [r.buttonSelected, r.buttonSelectedGece],
  transparent: ['transparent', 'transparent'],
};

/**
 * siyah and beyaz are each other's opposite in both themes: where siyah goes from #000 to #fff,
 * beyaz goes from #fff to #000.
 */
export const yaziRenkleri: Ciftler = {
  ...ortakRenkler,
  siyah: ['#000', '#fff'],
  'siyah-gunduz': ['#000', '#000'],
  beyaz: ['#fff', '#000'],
  'beyaz-gunduz': ['#fff', '#fff'],
  silik: [r.textSilik, r.textSilikGece],
  'silik-gece': [r.textSilikGece, r.textSilikGece],
  'silik-ters': [r.textSilikGece, r.textSilik],
  'silik-light': [r.textSilikLight, r.textSilikLightGece],
  'silik-light-gunduz': [r.textSilikLight, r.textSilikLight],
  'silik-v2': [r.textSilikV2, r.textSilikV2Gece],
  'silik-v3': [r.textSilikV3, r.textSilikV3Gece],
};
