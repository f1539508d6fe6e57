/*
 * Draws a small round dot near the button's top right corner.
 */
import { Kap } from '../Kap';

export const ButonNoktasi = () => (
  <Kap className="absolute top-1_5 right-1_5 rounded-full bg-kirmizi wh-1_5" />
);
