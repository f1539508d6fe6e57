import { Image } from 'react-native';

export type Boyut = { width: number; height: number };

/** The true size of a picture in pixels; nothing when it can't be read. */
export const resimBoyutu = (adres: string) =>
  new Promise<Boyut | undefined>((bitti) => {
    if (!adres) return bitti(undefined);
    Image.getSize(
      adres,
      (width, height) => bitti(width > 0 && height > 0 ? { width, height } : undefined),
      () => bitti(undefined),
    );
  });
