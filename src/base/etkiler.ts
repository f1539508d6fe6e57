import { type DependencyList, type EffectCallback, useEffect, useRef, useState } from 'react';
import { useDerinSabit } from './useDerinSabit';

// Effects that run at other times than React's own. The newest effect given always runs.

export function useIsFirstMount() {
  const ref = useRef(true);
  useEffect(() => {
    ref.current = false;
  }, []);
  return ref;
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

/** Runs when the dependencies have changed in content. */
export function useDeepEffect(etki: EffectCallback, bagimliliklar: DependencyList) {
  useIlkEffect(etki, useDerinSabit(bagimliliklar));
}

export function useDeepEffectOnlyUpdate(etki: EffectCallback, bagimliliklar: DependencyList) {
  useEffectOnlyUpdate(etki, useDerinSabit(bagimliliklar));
}

const etkisiz: EffectCallback = () => {};

/** Exists only for callers whose flag was on at the start. */
export function useDebugEffect(acik: boolean, etki: EffectCallback, bagimliliklar = hicbiri) {
  const [acikti] = useState(acik);
  useIlkEffect(acikti ? etki : etkisiz, bagimliliklar);
}
