import { type DependencyList, useMemo } from 'react';
import { useDerinSabit } from './useDerinSabit';

/** A computed value that stays the same while its inputs stay deeply equal. */
export function useDeepMemo<T>(hesapla: () => T, bagimliliklar: DependencyList): T {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them
  return useMemo(hesapla, useDerinSabit(bagimliliklar));
}
