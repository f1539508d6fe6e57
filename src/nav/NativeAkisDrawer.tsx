/*
 * Returns its children as they are, with nothing around them.
 */
import type { ReactNode } from 'react';

export const NativeAkisDrawer = ({ children }: { children: ReactNode }) => children;
