import type { ViewStyle } from 'react-native';
import { onizleme } from '../../base/platform/onizleme';

// On an iPhone a modal screen begins below the status bar, before a black ground.
export const modalKenari: ViewStyle | undefined =
  onizleme.os === 'ios'
    ? { borderTopWidth: onizleme.insets?.top, borderTopColor: '#000' }
    : undefined;
