import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useNav } from './page/useNav';
import { type SabitEkranIstegi, sabitEkranAc } from './sabitEkranAc';

/** Opens a screen by its fixed name on top of what is there. */
export function useLinkNavPush(yalinAd = false) {
  const nav = useNav();
  return useNonReactiveCallback(
    ({
      replace,
      navigate,
      ...istek
    }: SabitEkranIstegi & { replace?: boolean; navigate?: boolean }) =>
      sabitEkranAc(
        istek,
        nav,
        yalinAd ? '' : istek.forceAnaEkran || undefined,
        replace ? 'replace' : navigate ? 'navigate' : 'push',
      ),
  );
}
