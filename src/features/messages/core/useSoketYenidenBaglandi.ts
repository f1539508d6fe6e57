import { useEffect } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { baglantiSayisiBox } from './mesajlarSoketi';

/** Runs after each reconnection: something may have come in between. */
export function useSoketYenidenBaglandi(islem: () => void) {
  const sonIslem = useNonReactiveCallback(islem);
  useEffect(
    () =>
      baglantiSayisiBox.subscribe((sayi) => {
        if (sayi > 1) sonIslem();
      }),
    [sonIslem],
  );
}
