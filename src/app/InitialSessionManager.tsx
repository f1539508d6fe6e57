/*
 * Starts the session manager after the first render; draws nothing.
 */
import { useEffect } from 'react';
import { sessionManager } from '../state/sessionManager';

export function InitialSessionManager() {
  useEffect(() => {
    sessionManager.initialize();
  }, []);
  return null;
}
