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

const hicbiri: DependencyList = [];

/** Runs once after the first drawing, unless it is given dependencies. */
export function useIlkEffect(etki: EffectCallback, bagimliliklar = hicbiri) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  useEffect(etki, bagimliliklar);
}
export { useIlkEffect as useOzelEffect };

/** Runs when the dependencies have changed, never after the first drawing. */
export function useEffectOnlyUpdate(etki: EffectCallback, bagimliliklar: DependencyList) {
  const ilkMi = useRef(true);
  useIlkEffect(() => {
    if (!ilkMi.current) return etki();
    ilkMi.current = false;
  }, bagimliliklar);
}

const etkisiz: EffectCallback = () => {};

/** Exists only for callers whose flag was on at the start. */
export function useDebugEffect(acik: boolean, etki: EffectCallback, bagimliliklar = hicbiri) {
  const [acikti] = useState(acik);
  useIlkEffect(acikti ? etki : etkisiz, bagimliliklar);
}
