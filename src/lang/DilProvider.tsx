import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { useLog } from '../base/log/useLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { ContextDil, ContextDilDegistir } from './dilContext';
import { type Dil, dilVarsayilan } from './diller';
import { dilStateBox } from './dilStateBox';

export function DilProvider({ children, dil }: { children: ReactNode; dil?: Dil }) {
  const [mevcut, setMevcut] = useState<Dil>(dil ?? dilVarsayilan);
  const [sonVerilen, setSonVerilen] = useState(dil);
  const log = useLog('DilProivde2r');

  // The stored language arrives after the first drawing; what stands below is drawn in it at once.
  if (dil !== sonVerilen) {
    setSonVerilen(dil);
    if (dil) setMevcut(dil);
  }
  useEffect(() => log('DilProvider yüklendi, initialDil:', dil), [dil, log]);
  // The effects of the views below send requests, which name the language.
  useLayoutEffect(() => dilStateBox.set(mevcut), [mevcut]);

  const degistir = useNonReactiveCallback((yeni: Dil) => {
    if (yeni === mevcut) return;
    log('Dil değişti:', yeni);
    setMevcut(yeni);
  });
  return (
    <ContextDilDegistir value={degistir}>
      <ContextDil value={mevcut}>{children}</ContextDil>
    </ContextDilDegistir>
  );
}
