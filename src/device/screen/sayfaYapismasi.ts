import type { ViewStyle } from 'react-native';

/** For the pages of a paged list: a phone's list stops at them by itself. */
export const sayfaYapismasi: ViewStyle = {};

/** A list that stops at its pages. */
export const sayfaliKaydirma = { pagingEnabled: true };
