import type { ComponentProps } from 'react';
import type { ViewStyle } from 'react-native';
import type Svg from 'react-native-svg';
import type { StilSonucu } from '../../style/stilMotoru';

type SvgStili = ComponentProps<typeof Svg>['style'];

const stiller = new WeakMap<object, SvgStili>();

/** The style of a square drawing that takes the room of its box and stands in the middle of it, without the box. */
export function ikonStili({ duz }: StilSonucu, kenar: number): SvgStili {
  const kutu = duz as ViewStyle;
  const hazir = stiller.get(kutu);
  if (hazir) return hazir;
  const { height, position, top, left, transform } = kutu;
  const marginVertical = typeof height === 'number' ? (height - kenar) / 2 : 0;
  const stil = { position, top, left, transform, marginVertical, flexShrink: 0 } as SvgStili;
  stiller.set(kutu, stil);
  return stil;
}
