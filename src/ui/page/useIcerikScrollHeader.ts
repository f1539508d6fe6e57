import { type RefObject, useEffect } from 'react';
import { scrollToYHooks } from '../scrollToYHooks';

type Istek = {
  heightRef: RefObject<number>;
  listRef?: RefObject<unknown>;
  paramsBolum?: string;
  defaultBolum?: string;
  disabled?: boolean;
  eksi?: RefObject<number>;
};

// The list may not have laid out its rows yet.
const denemeler = [100, 200, 400];

/** Scrolls a content page so that the rows of a section begin right under its tabs. */
export function useIcerikScrollHeader({
  heightRef,
  listRef,
  paramsBolum,
  defaultBolum,
  disabled,
  eksi,
}: Istek) {
  useEffect(() => {
    if (disabled || paramsBolum === defaultBolum) return;
    // On a page that opens at the section, the header is measured after the first try.
    const git = () => scrollToYHooks(listRef, heightRef.current - (eksi?.current ?? 0));
    git();
    const bekleyenler = denemeler.map((ms) => setTimeout(git, ms));
    return () => bekleyenler.forEach(clearTimeout);
  }, [heightRef, listRef, paramsBolum, defaultBolum, disabled, eksi]);
}
