import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import type { IkonProps } from './ikonProps';
import { ikonStili } from './ikonStili';
import { useIkonStyleNative } from './useIkonStyleNative';

/** An icon of one drawing. "kalin" thickens it, "bos" leaves its outline. */
export function ikonYap(yol: string, cizgi?: 'kalin' | 'bos') {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each icon, while its file loads
  function Ikon(props: IkonProps) {
    const { width, colorIkon, getStyleNative } = useIkonStyleNative(props);
    if (getStyleNative.hidden) return null;
    return (
      <Svg
        width={width}
        height={width}
        viewBox="0 0 24 24"
        pointerEvents={getStyleNative.pointerEvents}
        style={ikonStili(getStyleNative, width)}
      >
        <Path
          d={yol}
          fillRule="evenodd"
          fill={cizgi === 'bos' ? 'none' : colorIkon}
          stroke={cizgi ? colorIkon : undefined}
          strokeWidth={cizgi === 'bos' ? 1.7 : 1}
          strokeLinejoin="round"
        />
      </Svg>
    );
  }
  return memo(Ikon);
}
