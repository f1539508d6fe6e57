import type { ReactNode } from 'react';
import { useBp, useSayfaSagVarMi } from '../../style/useWindowSizes';
import { Kap } from '../Kap';

/** Gives a top bar a background of its own on wide windows. */
export function UstMenuBase({ children, disable }: { children: ReactNode; disable?: boolean }) {
  const sagVarMi = useSayfaSagVarMi(useBp());
  return sagVarMi && !disable ? <Kap className="bg-ana">{children}</Kap> : children;
}
