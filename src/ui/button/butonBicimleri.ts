/*
 * Holds the look of buttons as two tables, one by variant and one by size, with small functions
 * that read them. The variant and size types are derived from the table keys, so a new row extends
 * the type too. Lookups tolerate names that are not in the tables.
 */
import type { RenkAdi } from '../icon/ikonProps';

/** Buttons are smaller than a fingertip; neighbours stand 8 points apart. */
export const PARMAK_PAYI = 7;

/**
 * The second member tells whether a disabled button keeps these classes. Outlined variants keep
 * them; text and filled ones drop them.
 */
const cizgili = ['hover:bg-button-hover active:bg-button-selected', true] as const;
const yazili = ['hover:bg-button-hover active:bg-button-selected', false] as const;
const dolu = ['hover:opacity-85 active:opacity-65__i', false] as const;

// The box, its pressed look and whether a disabled button keeps it, the label's colour.
const bicimler = {
  cizgi: ['border-cizgi-baskin', cizgili, 'siyah'],
  silik: ['border-cizgi-baskin', cizgili, 'silik'],
  'mavi-cizgi': ['border-mavi', cizgili, 'mavi'],
  'beyaz-cizgi': ['border-beyaz', cizgili, 'beyaz'],
  'turuncu-cizgi': ['border-turuncu', cizgili, 'turuncu'],
  text: ['border-transparent', yazili, 'mavi'],
  'text-kirmizi': ['border-transparent', yazili, 'kirmizi'],
  'text-siyah': ['border-transparent', yazili, 'siyah'],
  'text-beyaz': ['border-transparent', yazili, 'beyaz'],
  'text-beyaz-gunduz': ['border-transparent', yazili, 'beyaz-gunduz'],
  kirmizi: ['bg-kirmizi border-kirmizi', dolu, 'beyaz-gunduz'],
  turuncu: ['bg-turuncu border-turuncu', dolu, 'beyaz-gunduz'],
  mavi: ['bg-mavi border-mavi', dolu, 'beyaz-gunduz'],
  siyah: ['bg-siyah border-siyah', dolu, 'beyaz'],
  beyaz: ['bg-beyaz border-beyaz', dolu, 'siyah'],
  gri: ['bg-gri border-gri', dolu, 'siyah'],
  yesil: ['bg-yesil border-yesil', dolu, 'beyaz-gunduz'],
} as const;

export type ButonVariant = keyof typeof bicimler;

/**
 * Object.fromEntries loses the exact keys, so the cast restores them. It holds because the entries
 * come from bicimler itself.
 */
export const butonYaziColors = Object.fromEntries(
  Object.entries(bicimler).map(([ad, [, , renk]]) => [ad, renk]),
) as Record<ButonVariant, RenkAdi>;

export function butonKutuClasslari(variant: ButonVariant, disabled: boolean): string {
  // hasOwn also refuses inherited names such as 'toString', which a plain lookup would find.
  if (!Object.hasOwn(bicimler, variant)) return '';
  const [kutu, [basili, hepKalir]] = bicimler[variant];
  // A disabled 'mavi' gives 'bg-mavi border-mavi' alone, while a disabled 'cizgi' still gets its
  // hover and active classes.
  return disabled && !hepKalir ? kutu : `${kutu} ${basili}`;
}

/**
 * Each row holds the padding classes, the label's font size and the side of the round form, in
 * that order; the getters below read them by position.
 */
const boyutlar = {
  normal: ['ph-4 pv-1_5', 14, 'w-8 h-8'],
  small: ['ph-3 pv-1', 12, 'h-7 w-7'],
  large: ['ph-5 pv-2_5', 15, 'w-10 h-10'],
  'small-medium': ['ph-3 pv-1_5', 13, 'w-8 h-8'],
  'small-xl': ['ph-3 pv-0_5', 11, 'w-6 h-6'],
} as const;

export type ButonSize = keyof typeof boyutlar;

const boyut = (size: ButonSize) => (Object.hasOwn(boyutlar, size) ? boyutlar[size] : undefined);

/**
 * The default covers only an undefined size. A name that isn't in the table gives undefined, and
 * the callers then add no padding.
 */
export const getButonPhler = (size: ButonSize = 'normal') => boyut(size)?.[0];
export const getButonFontSize = (size: ButonSize = 'normal') => boyut(size)?.[1];
/**
 * Falls back to the square of 'normal', so a round button has a side even for an unknown size.
 */
export const butonKaresi = (size: ButonSize) => boyut(size)?.[2] ?? 'w-8 h-8';
