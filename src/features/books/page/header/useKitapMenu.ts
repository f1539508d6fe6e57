/*
 * Pairs each section key of a book's page with its translated label, in the listed order, reusing
 * the array until the texts change.
 */
import { useMemo } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';

const bolumler = [
  'genel-bakis',
  'videolar',
  'incelemeler',
  'alintilar',
  'iletiler',
  'fiyatlar',
  'okurlar',
  'digerBaskilar',
  'benzerKitaplar',
] as const;

/** The sections of a book's page. */
export function useKitapMenu() {
  const adlar = useCeviri('bolumler');
  return useMemo(() => bolumler.map((seo) => ({ seo, baslik: adlar[seo] })), [adlar]);
}
