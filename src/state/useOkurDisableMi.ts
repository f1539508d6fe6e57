import { nu } from '../base/nu';
import type { Okur } from '../records/okur';
import { useUyeDurum } from './useUyeBilgileri';

/** A reader whose picture and actions are withheld: blocked either way, closed, or spam to a visitor. */
export function useOkurDisableMi(okur?: Partial<Okur> | null): boolean {
  const uyeDurum = useUyeDurum();
  if (!okur?.id) return false;
  const { beniEngelledi, engelledimMi, silinme, isSpam } = okur;
  return !!(nu(beniEngelledi) || nu(engelledimMi) || nu(silinme) || (nu(isSpam) && !uyeDurum));
}
