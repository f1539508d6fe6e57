/*
 * Ties a header's position and opacity to one animated value, so scrolling needs no new render.
 */
import { useMemo } from 'react';
import type { Kayma } from './kaymaTuru';

/** Moves a header up and out of sight, on the phone's own thread. */
export const useKayma: Kayma = (deger, yukseklik) => {
  // With a height of 60 and a value of 30, the header stands at -30 and its opacity is 1 - 30/40 =
  // 0.25. It is invisible from 40 on.
  const style = useMemo(
    () =>
      yukseklik
        ? {
            transform: [
              {
                translateY: deger.interpolate({
                  inputRange: [0, yukseklik],
                  outputRange: [0, -yukseklik],
                  extrapolate: 'clamp',
                }),
              },
            ],
            opacity: deger.interpolate({
              inputRange: [0, (2 / 3) * yukseklik],
              outputRange: [1, 0],
              extrapolate: 'clamp',
            }),
          }
        : undefined,
    [deger, yukseklik],
  );
  return { style };
};
