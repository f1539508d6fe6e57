/*
 * Runs an action when the tab that holds the open screen is pressed while that screen has focus.
 * getBaseTopTab climbs the parents to a tab navigator, and the hook listens there until its effect
 * runs again or the screen unmounts. The action is read from the ref only when it runs, so a
 * caller can swap it without a new listener.
 */
import { type RefObject, useEffect } from 'react';
import { useAcilirMenuIsIc } from '../links/page/AcilirMenuIcContext';
import { useNav } from '../links/page/useNav';
import { useNavRoute } from '../links/page/useNavRoute';

type Gezgin = {
  getState?: () => { type?: string; routes: { name: string }[] } | undefined;
  getParent?: () => Gezgin | undefined;
  isFocused?: () => boolean;
  addListener?: (olay: string, f: (e: { defaultPrevented?: boolean }) => void) => () => void;
};

/** The tab navigator whose presses concern a screen. */
export function getBaseTopTab(navigation?: Gezgin, isTopTab = false): Gezgin | undefined {
  if (!navigation) return undefined;
  const durum = navigation.getState?.();
  if (durum?.type === 'tab' && (isTopTab || durum.routes[0]?.name === 'AkisUst')) return navigation;
  return getBaseTopTab(navigation.getParent?.());
}

/** Acts when the tab of the open screen is pressed once more. */
export function useReFocus(
  eylem: RefObject<(() => void) | null>,
  olayAdi = 'tabPress',
  isTopTab = false,
) {
  const { isMenuIci } = useAcilirMenuIsIc();
  const navigation = useNav().navigation as Gezgin;
  const { key } = useNavRoute();

  // biome-ignore lint/correctness/useExhaustiveDependencies: another route stands in another tab
  useEffect(() => {
    if (isMenuIci) return;
    const ekran = getBaseTopTab(navigation, isTopTab);
    return ekran?.addListener?.(olayAdi, (olay) => {
      // Focus is read before the frame, as the press may change it; defaultPrevented is read
      // after, when other listeners have had their say.
      const odaktaMi = navigation.isFocused?.() || olayAdi === 'tabLongPress';
      requestAnimationFrame(() => {
        if (odaktaMi && !olay.defaultPrevented) eylem.current?.();
      });
    });
  }, [isMenuIci, navigation, key, olayAdi, isTopTab, eylem]);
}
