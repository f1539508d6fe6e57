/*
 * Draws a placeholder bar as high as the font size, centred in a row one and a half times as high.
 * Size 16 gives a bar of 16 in a row of 24.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { replaceDotForClassName } from '../icon/ikonProps';
import { Kap } from '../Kap';

type Props = {
  fontSize?: number;
  noColor?: boolean;
  className?: string;
  style?: StyleProp<ViewStyle>;
};

function YaziYukleniyorHam({ fontSize = 16, noColor = false, className = '', style }: Props) {
  // Can be a fraction, as with 15, which gives 22.5; hence the helper before it becomes part of a
  // class name.
  const satir = replaceDotForClassName(1.5 * fontSize, true);
  return (
    <Kap className={`flex-center min-w-10 h-${satir} ${className}`} style2={style}>
      <Kap
        className={`w-full ${noColor ? '' : 'bg-gri '}rounded-2 h-${replaceDotForClassName(fontSize, true)}`}
      />
    </Kap>
  );
}

/** A grey bar in the place of a line of text. */
export const YaziYukleniyor = memo(YaziYukleniyorHam);
