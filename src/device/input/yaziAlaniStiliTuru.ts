import type { TextStyle } from 'react-native';

export type YaziAlaniStili = TextStyle & {
  /** A browser's word for a field that is as high as its text. */
  fieldSizing?: 'content';
};
