/*
 * Gives the subtree its own toast box, opened on mount and closed on unmount, and draws its
 * toasts. The container sits inside the provider, within reach of that box.
 */
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { ToastContext, toastKutusuYap } from '../../state/message/toast';
import { ToastContainer } from './ToastContainer';

export function ToastProviderOz({ children }: { children: ReactNode }) {
  const disarisi = useContext(ToastContext);
  const [kutu] = useState(() => toastKutusuYap(disarisi));
  useEffect(() => {
    kutu.ac();
    return kutu.kapat;
  }, [kutu]);
  return <ToastContext value={kutu}>{children}</ToastContext>;
}

export const ToastProvider = ({ children }: { children: ReactNode }) => (
  <ToastProviderOz>
    <ToastContainer />
    {children}
  </ToastProviderOz>
);
