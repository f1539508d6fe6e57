/*
 * Draws two bars in a 32-unit square and leaves hiding and placement to IkonKutusu.
 */
import Svg, { Rect } from 'react-native-svg';
import { IkonKutusu } from './IkonKutusu';
import type { IkonProps } from './ikonProps';
import { useIkonStyleNative } from './useIkonStyleNative';

/**
 * Both bars end at x = 27 (4 + 23 and 11 + 16), which aligns them on the right.
 */
export function IkonMenuIkiCizgi(props: IkonProps) {
  const { width, colorIkon, getStyleNative } = useIkonStyleNative(props);
  return (
    <IkonKutusu stil={getStyleNative}>
      <Svg width={width} height={width} viewBox="0 0 32 32">
        <Rect x={4} y={9} width={23} height={2.5} fill={colorIkon} />
        <Rect x={11} y={19} width={16} height={2.5} fill={colorIkon} />
      </Svg>
    </IkonKutusu>
  );
}
