import type { ReactNode } from 'react';

/** Will hold the connection that messages arrive through. */
export const MesajlarSocketProvider = ({ children }: { children: ReactNode }) => children;
