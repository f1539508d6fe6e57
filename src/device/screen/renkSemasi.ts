/*
 * Reads and follows the phone's colour scheme.
 */
import { Appearance } from 'react-native';
import type { RenkSemasi } from './renkSemasiTuru';

/**
 * No preference, `null` or `undefined`, counts as light, so callers get one of two values.
 */
const cevir = (sema: string | null | undefined) => (sema === 'dark' ? 'dark' : 'light');

export const renkSemasi: RenkSemasi = {
  oku: () => cevir(Appearance.getColorScheme()),
  dinle: (degisti) => {
    const abone = Appearance.addChangeListener(({ colorScheme }) => degisti(cevir(colorScheme)));
    return () => abone.remove();
  },
};
