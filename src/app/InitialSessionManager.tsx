import { useEffect } from 'react';
import { sessionManager } from './sessionManager';

export function InitialSessionManager() {
  useEffect(() => {
    sessionManager.initialize();
  }, []);
  return null;
}
