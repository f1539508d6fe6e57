import type { ViewStyle } from 'react-native';

/** For the pages of a paged list: a browser stops only where it is told to. */
export const sayfaYapismasi = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
