/*
 * Shares whether the drawer is open, closed at first, through one context for reading and one for
 * setting. Outside the provider, reading gives false, while useSetDrawer throws.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { DurumSaglayici } from './DurumSaglayici';

const AcikMi = createContext<boolean | undefined>(undefined);
const Ayarla = createContext<((acik: boolean) => void) | undefined>(undefined);

export const DrawerProvider = ({ children }: { children: ReactNode }) => (
  <DurumSaglayici Deger={AcikMi} Ayarla={Ayarla} ilk={false}>
    {children}
  </DurumSaglayici>
);

export const useDrawerIsOpen = () => useContext(AcikMi) ?? false;

export function useSetDrawer() {
  const ayarla = useContext(Ayarla);
  if (!ayarla) throw new Error('useSetDrawer must be used within a DrawerProvider');
  return ayarla;
}
