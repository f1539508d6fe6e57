import type { ViewStyle } from 'react-native';
import { onizleme } from '../../base/platform/onizleme';

// On an iPhone a modal screen begins below the status bar.
export const modalKenari: ViewStyle | undefined =
  onizleme.os === 'ios' ? { marginTop: onizleme.insets?.top } : undefined;
