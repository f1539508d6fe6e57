/*
 * Draws one path in a square of 24 units, with size, colour and style taken from
 * useIkonStyleNative. The box style goes straight onto the Svg, so no wrapping view is needed.
 */
import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import type { IkonProps } from './ikonProps';
import { ikonStili } from './ikonStili';
import { useIkonStyleNative } from './useIkonStyleNative';

type Props = IkonProps & {
  yol: string;
  /** "kalin" thickens the drawing, "bos" leaves its outline. */
  cizgi?: 'kalin' | 'bos';
};

/**
 * The hook runs before the hidden check, which keeps the hook order the same when an icon becomes
 * hidden.
 */
function IkonCizimHam({ yol, cizgi, ...props }: Props) {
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

/**
 * Equal props skip the redraw.
 */
export const IkonCizim = memo(IkonCizimHam);
