/*
 * Narrows navigation to the calls that both a screen and the root fallback in `useNav` can answer.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

export type NavKaydi = {
  navigation: Pick<
    NavigationProp<ParamListBase>,
    'setParams' | 'goBack' | 'dispatch' | 'addListener' | 'canGoBack'
  >;
  router: Record<string, never>;
};
