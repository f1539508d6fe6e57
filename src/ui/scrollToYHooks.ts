import type { RefObject } from 'react';

type Hedef = {
  scrollToOffset?: (secenekler: { offset: number; animated: boolean }) => void;
  scrollTo?: (secenekler: { x: number; y: number; animated: boolean }) => void;
  getScrollResponder?: () => Hedef | null | undefined;
};

/** Moves a list or a scroll view, whatever its kind. */
export function scrollToYHooks(
  ref: RefObject<unknown> | null | undefined,
  y = 0,
  x = 0,
  animated = true,
  debug = false,
) {
  const hedef = ref?.current as Hedef | null | undefined;
  if (debug) console.log('scrollToYHook2s', { x, y, animated, hedef });
  if (!hedef) return;
  try {
    if (hedef.scrollToOffset) hedef.scrollToOffset({ offset: x || y, animated });
    else if (hedef.scrollTo) hedef.scrollTo({ x, y, animated });
    else hedef.getScrollResponder?.()?.scrollTo?.({ x, y, animated });
  } catch (hata) {
    // The list may be on its way out.
    if (debug) console.log('scrollToYHook2s', hata);
  }
}
