/*
 * Keeps the reader's order for the popular lists in state and in the phone's storage. The value
 * and its setter travel in separate contexts, so a component that only sets the order is not drawn
 * again when it changes.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { dbGetItem, dbSetItem } from '../../base/db';
import { metni } from '../../base/metni';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { PopulerTab, PopulerTabAyarla, populerDefaultSiralama } from './useGetPopulerTab';

const DEPO = 'populerSiralama';

/** The chosen order of the popular lists, kept on the phone. */
export function PopulerTabProvider({ children }: { children: ReactNode }) {
  const [siralama, setSiralama] = useState(populerDefaultSiralama);
  const secildiMi = useRef(false);

  useEffect(() => {
    dbGetItem(DEPO).then((sakli) => {
      // Storage answers late; an order changed in the meantime wins over the stored one.
      if (metni(sakli) && !secildiMi.current) setSiralama(metni(sakli));
    });
  }, []);

  const ayarla = useNonReactiveCallback((yeni: string) => {
    // Tabs report their order whenever they mount, so repeats are common and need no write.
    if (yeni === siralama) return;
    secildiMi.current = true;
    setSiralama(yeni);
    dbSetItem(DEPO, yeni);
  });

  return (
    <PopulerTabAyarla value={ayarla}>
      <PopulerTab value={siralama}>{children}</PopulerTab>
    </PopulerTabAyarla>
  );
}
