import { nu } from '../base/nu';
import type { Okur } from '../records/okur';
import { useUyeDurum } from './useUyeBilgileri';

const doluMu = (deger: unknown) => !!nu(deger === true ? 1 : deger);

/** A reader whose picture and actions are withheld: blocked either way, closed, or spam to a visitor. */
export function useOkurDisableMi(okur?: Partial<Okur> | null): boolean {
  const uyeDurum = useUyeDurum();
  if (!okur?.id) return false;
  const { beniEngelledi, engelledimMi, silinme, isSpam } = okur;
  return [beniEngelledi, engelledimMi, silinme].some(doluMu) || (doluMu(isSpam) && !uyeDurum);
}
