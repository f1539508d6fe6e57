import { type DependencyList, type EffectCallback, useEffect, useRef, useState } from 'react';
import { objectEsitMi } from '../app/objectEsitMi';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';

// Effects that run at other times than React's own. The newest effect given always runs.

export function useIsFirstMount() {
  const ref = useRef(true);
  useEffect(() => {
    ref.current = false;
  }, []);
  return ref;
}

/** Grows by one each time the list of dependencies has changed in content. */
function useDerinSurum(bagimliliklar: DependencyList) {
  const [kayit, setKayit] = useState({ bagimliliklar, surum: 0 });
  if (objectEsitMi(kayit.bagimliliklar, bagimliliklar)) return kayit.surum;
  const yeni = { bagimliliklar, surum: kayit.surum + 1 };
  setKayit(yeni);
  return yeni.surum;
}

export function useDeepEffect(etki: EffectCallback, bagimliliklar: DependencyList) {
  const surum = useDerinSurum(bagimliliklar);
  const calistir = useNonReactiveCallback(etki);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the version stands for the dependencies
  useEffect(() => calistir(), [surum, calistir]);
}
