/*
 * Supplies a post card's accessibility actions and the handler that answers them. The two are tied
 * by the name strings alone, so an action added to the list does nothing until the handler knows
 * its name.
 */
import { useMemo } from 'react';
import type { AccessibilityActionEvent } from 'react-native';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import type { GonderiIslemRef } from './GonderiIslemRef';

/** What a screen reader offers to do with a post. */
export function useGonderiErisimi(linkGonderi: LinkNesnesi, gonderiIslemRef: GonderiIslemRef) {
  const { begen } = useCeviri('ortak');
  const git = useEkMetin()('gonderiSayfasinaGit');
  // Keeps the same array from one drawing to the next until a label changes.
  const nativeAccessibilityActions = useMemo(
    () => [
      { name: 'focus', label: git },
      { name: 'begen', label: begen },
    ],
    [git, begen],
  );
  const nativeOnAccessibilityAction = useNonReactiveCallback(
    ({ nativeEvent: { actionName } }: AccessibilityActionEvent) => {
      if (actionName === 'focus') linkGonderi.onPress();
      // With nothing in the ref yet, the action is passed over quietly.
      if (actionName === 'begen') gonderiIslemRef.current?.begenOnPressCift?.();
    },
  );
  return { nativeAccessibilityActions, nativeOnAccessibilityAction };
}
