import type { ReactNode } from 'react';

/** Will hold the chosen order of the popular lists. */
export const PopulerTabProvider = ({ children }: { children: ReactNode }) => children;
