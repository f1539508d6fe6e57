import { requireOptionalNativeModule } from 'expo';
import { StatusBar as ExpoStatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import type { DurumCubugu } from './durumCubuguTuru';

type AltCubuk = { setStyle: (style: 'light' | 'dark') => Promise<void> };

// Android's bar with the three buttons follows the phone's own theme, unless it is told the app's.
const altCubuk = requireOptionalNativeModule<AltCubuk>('ExpoNavigationBar');

export const StatusBar: DurumCubugu = ({ hidden, style }) => {
  useEffect(() => {
    altCubuk?.setStyle(style).catch(() => {});
  }, [style]);
  return <ExpoStatusBar hidden={hidden} style={style} animated={false} />;
};
