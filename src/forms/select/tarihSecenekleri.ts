import { useMemo } from 'react';
import { useCeviri } from '../../lang/useCeviri';

const gunler = Array.from({ length: 31 }, (_, sira) => String(sira + 1));

/** The days of a month, after the empty choice. */
export function useGunlerSelectValus() {
  const { seciniz } = useCeviri('ortak');
  return useMemo(
    () => [{ label: seciniz, value: '' }, ...gunler.map((gun) => ({ label: gun, value: gun }))],
    [seciniz],
  );
}

/** The months by number, after the empty choice. */
export function useAylarSelectValues() {
  const { aylarSelect } = useCeviri('ortak');
  return useMemo(() => aylarSelect.map(([label, value]) => ({ label, value })), [aylarSelect]);
}
