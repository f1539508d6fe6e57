import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { NavKaydi } from './NavKaydi';

export const AcilirMenuIcContext = createContext<
  { isMenuIci: boolean; nav?: NavKaydi } | undefined
>(undefined);

export function AcilirMenuIcContextProvider({
  children,
  isMenuIci,
  nav,
}: {
  children: ReactNode;
  isMenuIci: boolean;
  nav?: NavKaydi;
}) {
  const deger = useMemo(() => ({ isMenuIci, nav }), [isMenuIci, nav]);
  return <AcilirMenuIcContext value={deger}>{children}</AcilirMenuIcContext>;
}

/** Whether the view lies in a bottom sheet, and the navigation of the screen that opened it. */
export function useAcilirMenuIsIc() {
  const deger = useContext(AcilirMenuIcContext);
  return useState({ isMenuIci: deger?.isMenuIci ?? false, nav: deger?.nav })[0];
}
