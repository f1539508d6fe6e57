import { useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { Sayi } from '../../records/degerler';

/** An upload has no time limit: one whose line has died silently holds up the next no longer than this. */
const EN_COK_BEKLEME = 120_000;

const surdukce = (is: Promise<unknown>) =>
  new Promise<void>((coz) => {
    const zamanlayici = setTimeout(coz, EN_COK_BEKLEME);
    void is.finally(() => {
      clearTimeout(zamanlayici);
      coz();
    });
  });

/** Sends the photos and videos of a conversation one after another: they arrive in the order in which they were picked. */
export function useSirayla() {
  const [sonlar] = useState(() => new Map<string, Promise<void>>());
  return useNonReactiveCallback(<C>(konusmaId: Sayi, gonder: () => Promise<C>): Promise<C> => {
    const onceki = sonlar.get(`${konusmaId}`);
    const cevap = onceki ? onceki.then(gonder) : gonder();
    sonlar.set(`${konusmaId}`, onceki ? onceki.then(() => surdukce(cevap)) : surdukce(cevap));
    return cevap;
  });
}

export type Sirayla = ReturnType<typeof useSirayla>;
