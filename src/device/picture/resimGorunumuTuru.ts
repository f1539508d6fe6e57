import type { ReactNode } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';

export type ResimGorunumuProps = {
  /** An address, or a picture packed with the app. */
  source?: string | number | null;
  contentFit: 'cover' | 'contain' | 'fill' | 'none' | 'scale-down';
  accessibilityLabel?: string;
  blurRadius?: number;
  style?: StyleProp<ImageStyle>;
};
export type ResimGorunumu = (props: ResimGorunumuProps) => ReactNode;
