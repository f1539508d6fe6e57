import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KlavyeScroll } from '../device/klavye';
import { useGetStyle } from '../style/useGetStyle';

/** The page of a form: keeps the focused field clear of the keyboard. */
export function CrossContentBase({
  children,
  contentClassName = '',
}: {
  children?: ReactNode;
  contentClassName?: string;
}) {
  const { style } = useGetStyle({ classlar: 'bg-ana flex-1' });
  const icerik = useGetStyle({ classlar: `${contentClassName} pb-safe-xl` });
  return (
    <KlavyeScroll
      style={style as StyleProp<ViewStyle>}
      contentContainerStyle={icerik.style as StyleProp<ViewStyle>}
      scrollEventThrottle={100}
      keyboardShouldPersistTaps="always"
    >
      {children}
    </KlavyeScroll>
  );
}
