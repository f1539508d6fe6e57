import { useState } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { sessionManager } from './sessionManager';

/** Tells whether the sign-in under which the view was built still holds: what saves itself must not end up with the next member. */
export function useOturumSuruyorMu() {
  const [kod] = useState(sessionManager.getOturumKodu);
  return useNonReactiveCallback(() => sessionManager.getOturumKodu() === kod);
}
