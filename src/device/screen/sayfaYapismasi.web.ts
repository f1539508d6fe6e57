import { StyleSheet, type ViewStyle } from 'react-native';

/** For the pages of a paged list: a browser stops only where it is told to. */
export const sayfaYapismasi = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;

/**
 * A list that stops at its pages. Left to itself, a browser would also follow what stands above and below the rows to
 * its new place.
 */
export const sayfaliKaydirma = {
  style: StyleSheet.create({
    liste: { scrollSnapType: 'y mandatory', overflowAnchor: 'none' } as ViewStyle,
  }).liste,
};
