import { CommonActions } from '@react-navigation/native';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { kokNavigasyonRef } from './page/kokNavigasyon';

/** Returns the app to its start: the tabs afresh, with nothing over them. */
export const useLinkNavSifirla = () =>
  useNonReactiveCallback(() =>
    kokNavigasyonRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'root' }] })),
  );
