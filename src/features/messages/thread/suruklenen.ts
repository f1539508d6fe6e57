import { createContext } from 'react';
import type { Animated } from 'react-native';

export const SWIPE_GENISLIGI = 50;

/** A message that can be swiped. */
export type Suruklenen = {
  /** It goes to the right; else to the left. */
  solMu: boolean;
  kayma: Animated.Value;
  cekiliyor: (basladiMi: boolean) => void;
  yanitla: () => void;
};

export type Dokunulan = {
  /** The message under the finger. */
  mesaj?: Suruklenen;
  /** The one that the finger pulls. */
  cekilen?: Suruklenen;
};
export const DokunulanContext = createContext<Dokunulan>({});
