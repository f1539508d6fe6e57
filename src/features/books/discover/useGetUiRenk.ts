import { useCallback } from 'react';
import { useMevcutTema } from '../../../style/temaContext';
import { uiRenkler } from './uiRenkler';

/** The colours of the tile at a place in a list. */
export function useGetUiRenk() {
  const geceMi = useMevcutTema() === 'gece';
  return useCallback(
    (sira: number) => {
      const { light, dark, lightColor, darkColor } = uiRenkler[
        sira % uiRenkler.length
      ] as (typeof uiRenkler)[number];
      return geceMi ? { bg: dark, color: darkColor } : { bg: light, color: lightColor };
    },
    [geceMi],
  );
}
