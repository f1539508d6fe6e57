import { useEffect } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { kacanBox } from './mesajlarSoketi';

/**
 * Runs whenever the service may know more than is shown: after each connection, the first too, after a lost reply, and
 * when a message was taken back.
 */
export function useKacanSorulunca(islem: () => void) {
  const sonIslem = useNonReactiveCallback(islem);
  useEffect(() => kacanBox.subscribe(sonIslem), [sonIslem]);
}
