import type { ViewStyle } from 'react-native';
import type { StilSonucu } from '../../style/stilMotoru';

const stiller = new WeakMap<object, ViewStyle>();

/** The style of a square drawing that takes the room of its box and stands in the middle of it, without the box. */
export function ikonStili({ duz }: StilSonucu, kenar: number): ViewStyle {
  const kutu = duz as ViewStyle;
  const hazir = stiller.get(kutu);
  if (hazir) return hazir;
  const { height, position, top, left, transform } = kutu;
  const marginVertical = typeof height === 'number' ? (height - kenar) / 2 : 0;
  const stil = { position, top, left, transform, marginVertical, flexShrink: 0 };
  stiller.set(kutu, stil);
  return stil;
}
