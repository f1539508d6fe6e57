/*
 * Takes the same props as AcilirMenuScroll but draws a KlavyeScroll, so content can move between a
 * sheet and a modal screen without changing its props.
 */
import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KlavyeScroll } from '../../device/input/klavye';
import { useScrollRenk } from '../../style/temaYardimcilari';
import { useGetStyle } from '../../style/useGetStyle';
import { ilkiYapisik, type MenuScrollProps } from './AcilirMenuScroll';

/** The scrolling body of a modal screen, which keeps the focused field above the keyboard. */
export function DynamicModalScroll({
  children,
  className = '',
  contentClassName = '',
  listRef,
  nativeKeyboardShouldPersistTaps = 'always',
  nativeFirstSticky = false,
}: MenuScrollProps) {
  // Unlike the sheet's body, this one adds no classes of its own: full width, flex, minimum height
  // and bottom space must come from the caller where they are wanted.
  const { style } = useGetStyle({ classlar: className });
  const icerik = useGetStyle({ classlar: contentClassName });
  return (
    <KlavyeScroll
      ref={listRef as Ref<never>}
      style={style as StyleProp<ViewStyle>}
      contentContainerStyle={icerik.style as StyleProp<ViewStyle>}
      indicatorStyle={useScrollRenk()}
      keyboardShouldPersistTaps={nativeKeyboardShouldPersistTaps}
      stickyHeaderIndices={nativeFirstSticky ? ilkiYapisik : undefined}
    >
      {children}
    </KlavyeScroll>
  );
}
