import { StyleSheet, type ViewStyle } from 'react-native';

/**
 * A list that stops at its pages. No row says that a browser should stop there: it would follow the rows, which the
 * list moves about. What plays the finger brings them to rest.
 */
export const sayfaliKaydirma = {
  style: StyleSheet.create({
    liste: { scrollSnapType: 'y mandatory', overflowAnchor: 'none' } as ViewStyle,
  }).liste,
};
