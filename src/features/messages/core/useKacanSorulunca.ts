import { useEffect } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { kacanBox } from './mesajlarSoketi';

/** Runs whenever messages may have been missed: after each connection, the first too, and after a lost reply. */
export function useKacanSorulunca(islem: () => void) {
  const sonIslem = useNonReactiveCallback(islem);
  useEffect(() => kacanBox.subscribe(sonIslem), [sonIslem]);
}
