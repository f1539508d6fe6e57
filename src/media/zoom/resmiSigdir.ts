import type { Boyut } from '../resimBoyutu';

/** What is left free around the picture, in points. */
const YAN_BOSLUK = 30;
const DIKEY_BOSLUK = 100;

/** A picture's size in a window: scaled down to fit, never up. A round one is as high as wide. */
export function resmiSigdir(resim: Boyut, pencere: Boyut, yuvarlakMi: boolean): Boyut {
  const oran = Math.min(
    1,
    (pencere.height - DIKEY_BOSLUK) / resim.height,
    (pencere.width - YAN_BOSLUK) / resim.width,
  );
  const width = resim.width * oran;
  const height = resim.height * oran;
  return { width, height: yuvarlakMi ? Math.max(width, height) : height };
}
