import type { ReactNode } from 'react';
import { Kap } from '../../../ui/Kap';

/** Rows of a menu that belong together. */
export const MenuGrubu = ({ children }: { children: ReactNode }) => (
  <Kap className="rounded-4 overflow-hidden bg-button-hover">{children}</Kap>
);
