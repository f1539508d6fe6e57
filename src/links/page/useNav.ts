import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useContext, useState } from 'react';
import { useAcilirMenuIsIc } from './AcilirMenuIcContext';
import { kokNavigasyonRef } from './kokNavigasyon';
import type { NavKaydi } from './NavKaydi';

const router = {};
// Above the navigator (the confirmation sheet, say) there is no screen: act on the one in focus.
const kokNav: NavKaydi['navigation'] = {
  setParams: (params) =>
    kokNavigasyonRef.dispatch({ type: 'SET_PARAMS', payload: { params } as object }),
  goBack: () => kokNavigasyonRef.goBack(),
  dispatch: (action) => kokNavigasyonRef.dispatch(action as never),
  canGoBack: () => kokNavigasyonRef.canGoBack(),
  addListener: () => () => {},
};

/** The navigation of the view's screen; inside a bottom sheet, of the screen that opened it. */
export function useNav(): NavKaydi {
  const { isMenuIci, nav } = useAcilirMenuIsIc();
  const ekran = useContext(NavigationContext) as NavigationProp<ParamListBase> | undefined;
  const [kayit] = useState<NavKaydi>(() => ({ navigation: ekran ?? kokNav, router }));
  return isMenuIci && nav ? nav : kayit;
}
