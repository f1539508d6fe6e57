/*
 * Shares one flag, whether the drawer's swipe is off, through two contexts, so that a component
 * that only sets it does not subscribe to its value.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { DurumSaglayici } from '../drawer/DurumSaglayici';

const KapaliMi = createContext<boolean | undefined>(undefined);
const Ayarla = createContext<((kapali: boolean) => void) | undefined>(undefined);
KapaliMi.displayName = 'DrawerSwipeDisabledContext';
Ayarla.displayName = 'DrawerSwipeDisabledSetContext';

/**
 * Answers for the setter where no provider stands above, so callers need no check.
 */
const etkisiz = (_kapali: boolean) => {};

export const DrawerSwipeProvider = ({ children }: { children: ReactNode }) => (
  <DurumSaglayici Deger={KapaliMi} Ayarla={Ayarla} ilk={false}>
    {children}
  </DurumSaglayici>
);

export const useDrawerSwipeDisabled = () => useContext(KapaliMi) ?? false;
export const useSetDrawerSwipeDisabled = () => useContext(Ayarla) ?? etkisiz;
