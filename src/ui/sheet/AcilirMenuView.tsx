import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useGetStyle } from '../../style/useGetStyle';
import { RNSS } from '../hamGorunumler';
import { Kap } from '../Kap';
import { menuAltBosluk } from './menuAltBosluk';

type Props = { children?: ReactNode; className?: string; contentClassName?: string };

/** The body of a sheet whose content does not scroll. */
export function AcilirMenuView({ children, className = '', contentClassName = '' }: Props) {
  const { style } = useGetStyle({ classlar: `w-full ${className}` });
  return (
    // Of a list of styles the sheet keeps the first two.
    <BottomSheetView style={RNSS.flatten(style as StyleProp<ViewStyle>)}>
      <Kap className={`${menuAltBosluk(contentClassName)}${contentClassName} w-full min-h-30`}>
        {children}
      </Kap>
    </BottomSheetView>
  );
}
