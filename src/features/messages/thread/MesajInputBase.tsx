import type { ReactNode } from 'react';
import { Kap } from '../../../ui/Kap';

type Props = { children: ReactNode; className?: string; bg?: string };

/** The frame at the foot of a thread, whatever is sent from it. */
export const MesajInputBase = ({ children, className = '', bg = 'bg-button-hover' }: Props) => (
  <Kap className="ph-3 pv-2">
    <Kap className={`flex-row items-center ${bg} ${className}`}>{children}</Kap>
  </Kap>
);
