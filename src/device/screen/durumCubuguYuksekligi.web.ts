/*
 * Takes the preview's top inset as the height, for Android alone.
 */
import { onizleme } from '../../base/platform/onizleme';

export const durumCubuguYuksekligi: number | undefined =
  onizleme.os === 'android' ? onizleme.insets?.top : undefined;
