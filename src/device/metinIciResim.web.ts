import type { ViewStyle } from 'react-native';

// Browsers put a view inside a text lower than phones do.
export const metinIciResim: ViewStyle | undefined = { top: 3 };
