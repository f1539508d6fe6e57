import type { View } from 'react-native';

/** Pixels. */
export type GoruntuOlcusu = { width: number; height: number };

/** Pictures that the phone takes of the app's own views. */
export type Goruntu = {
  /** Draws a view into a temporary JPEG file, and gives its address. */
  cek: (gorunum: View, olcu: GoruntuOlcusu) => Promise<string>;
  /** May the app save to the photo library? Asks once when that is open. */
  izinAl: () => Promise<boolean>;
  kaydet: (adres: string) => Promise<void>;
  /** Opens the phone's share sheet with the file. */
  paylas: (adres: string) => Promise<void>;
  instagramHikaye: (adres: string) => Promise<void>;
  twitter: (adres: string) => Promise<void>;
};
