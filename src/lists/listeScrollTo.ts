import type { RefObject } from 'react';
import { scrollToYHooks } from '../ui/scrollToYHooks';

type Istek = {
  nativeListRef?: RefObject<unknown>;
  x?: number;
  y?: number;
  animated?: boolean;
  debugAdi?: string;
  debug?: boolean;
  /** Repeats, in ms: the rows may still be on their way. */
  timeouts?: number[];
};

export function listeScrollTo({ nativeListRef, y, timeouts = [] }: Istek) {
  const git = () => scrollToYHooks(nativeListRef, y);
  git();
  for (const ms of timeouts) setTimeout(git, ms);
}
