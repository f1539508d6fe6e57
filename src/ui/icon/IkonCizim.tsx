import { memo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { IkonKutusu } from './IkonKutusu';
import type { IkonProps } from './ikonProps';
import { useIkonStyleNative } from './useIkonStyleNative';

type Props = IkonProps & {
  yol: string;
  /** "kalin" thickens the drawing, "bos" leaves its outline. */
  cizgi?: 'kalin' | 'bos';
};

function IkonCizimHam({ yol, cizgi, ...props }: Props) {
  const { width, colorIkon, getStyleNative } = useIkonStyleNative(props);
  return (
    <IkonKutusu stil={getStyleNative}>
      <Svg width={width} height={width} viewBox="0 0 24 24">
        <Path
          d={yol}
          fillRule="evenodd"
          fill={cizgi === 'bos' ? 'none' : colorIkon}
          stroke={cizgi ? colorIkon : undefined}
          strokeWidth={cizgi === 'bos' ? 1.7 : 1}
          strokeLinejoin="round"
        />
      </Svg>
    </IkonKutusu>
  );
}

export const IkonCizim = memo(IkonCizimHam);
