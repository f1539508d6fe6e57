import { useEffect } from 'react';
import { sessionManager } from '../state/sessionManager';
import { uyeyiHatirla } from '../state/uyeKutusu';

export function InitialSessionManager() {
  useEffect(() => {
    sessionManager.initialize();
    uyeyiHatirla();
  }, []);
  return null;
}
