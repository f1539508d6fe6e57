import { useState } from 'react';
import { sessionManager } from './sessionManager';

const { getOturumSirasi } = sessionManager;

/** Tells whether the sign-in under which the view was built still holds: what is sent late must not go out as the next member's. */
export function useOturumSuruyorMu() {
  const [suruyorMu] = useState(() => {
    const sira = getOturumSirasi();
    return () => getOturumSirasi() === sira;
  });
  return suruyorMu;
}
