import { useEffect } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { baglantiSayisiBox } from './mesajlarSoketi';

/** Runs after each connection, the first too: something may have come before it. */
export function useSoketYenidenBaglandi(islem: () => void) {
  const sonIslem = useNonReactiveCallback(islem);
  useEffect(() => baglantiSayisiBox.subscribe(sonIslem), [sonIslem]);
}
