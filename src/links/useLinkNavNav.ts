import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useNav } from './page/useNav';
import { type SabitEkranIstegi, sabitEkranAc } from './sabitEkranAc';

/** Opens a screen by its fixed name, going back to it when the stack already holds it. */
export function useLinkNavNav(yalinAd = false) {
  const nav = useNav();
  return useNonReactiveCallback(({ push, ...istek }: SabitEkranIstegi & { push?: boolean }) =>
    sabitEkranAc(istek, nav, yalinAd ? '' : istek.forceAnaEkran, push ? 'push' : 'navigate'),
  );
}
