/*
 * Wraps the scroll view of the bottom sheet library, turning class strings into styles for the
 * frame and for the content. The props type and the sticky index list are shared with
 * DynamicModalScroll.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import { useScrollRenk } from '../../style/temaYardimcilari';
import { useGetStyle } from '../../style/useGetStyle';
import { RNSS } from '../hamGorunumler';
import { menuAltBosluk } from './menuAltBosluk';

export type MenuScrollProps = {
  children?: ReactNode;
  className?: string;
  contentClassName?: string;
  listRef?: Ref<unknown>;
  /**
   * The default, 'always', lets a row receive its tap while the keyboard is up, without the scroll
   * view closing the keyboard first.
   */
  nativeKeyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  nativeFirstSticky?: boolean;
};

/**
 * Index 0 makes the first child stick to the top while the rest scrolls. Being a module constant,
 * it stays the same array from one render to the next.
 */
export const ilkiYapisik = [0];

/** The scrolling body of a sheet. */
export function AcilirMenuScroll({
  children,
  className = '',
  contentClassName = '',
  listRef,
  nativeKeyboardShouldPersistTaps = 'always',
  nativeFirstSticky = false,
}: MenuScrollProps) {
  const { style } = useGetStyle({ classlar: `w-full flex-1 ${className}` });
  const icerik = useGetStyle({
    classlar: `${menuAltBosluk(contentClassName)}min-h-30 ${contentClassName}`,
  });
  return (
    <BottomSheetScrollView
      ref={listRef as Ref<never>}
      style={style as StyleProp<ViewStyle>}
      // Of a list of styles the sheet keeps the first two.
      contentContainerStyle={RNSS.flatten(icerik.style as StyleProp<ViewStyle>)}
      indicatorStyle={useScrollRenk()}
      keyboardShouldPersistTaps={nativeKeyboardShouldPersistTaps}
      stickyHeaderIndices={nativeFirstSticky ? ilkiYapisik : undefined}
    >
      {children}
    </BottomSheetScrollView>
  );
}
