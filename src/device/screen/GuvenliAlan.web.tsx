import type { ReactNode } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { onizleme } from '../../base/platform/onizleme';

const kenarlar = { top: 0, bottom: 0, left: 0, right: 0, ...onizleme.insets };
// What slides out at the side, such as the page beside the open drawer, would widen the document.
const pencere = { flex: 1, overflow: 'clip' } as unknown as ViewStyle;

export function GuvenliAlan({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={kenarlar}>
        <View style={pencere}>{children}</View>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}
