import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { onizleme } from '../../base/platform/onizleme';

const kenarlar = { top: 0, bottom: 0, left: 0, right: 0, ...onizleme.insets };

export function GuvenliAlan({ children }: { children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={kenarlar}>
        <View style={{ flex: 1 }}>{children}</View>
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}
