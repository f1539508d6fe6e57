/*
 * Hands visibility and style to Expo's status bar, which changes without animation.
 */
import { StatusBar as ExpoStatusBar } from 'expo-status-bar';
import type { DurumCubugu } from './durumCubuguTuru';

export const StatusBar: DurumCubugu = ({ hidden, style }) => (
  <ExpoStatusBar hidden={hidden} style={style} animated={false} />
);
