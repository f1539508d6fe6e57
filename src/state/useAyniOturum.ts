import { useState } from 'react';
import { sessionManager } from './sessionManager';

const { getOturumSirasi } = sessionManager;

/** Tells whether nobody has signed in or out since the view opened: what one member wrote never goes out as another's. */
export function useAyniOturum() {
  const [ayniMi] = useState(() => {
    const sira = getOturumSirasi();
    return () => getOturumSirasi() === sira;
  });
  return ayniMi;
}
