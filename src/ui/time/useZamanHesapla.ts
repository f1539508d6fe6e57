/*
 * Binds zamanHesapla to the current words and language, and returns the same function until one of
 * them changes.
 */
import { useMemo } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { useDilSafe } from '../../lang/useDilSafe';
import { type ZamanIstegi, zamanHesapla } from './zamanHesapla';

export function useZamanHesapla() {
  const dil = useDilSafe();
  const { zaman } = useCeviri('ortak');
  return useMemo(() => (istek: ZamanIstegi) => zamanHesapla(istek, zaman, dil), [zaman, dil]);
}
