import { type ReactNode, useContext, useEffect, useState } from 'react';
import { ToastContainer } from './ToastContainer';
import { ToastContext, toastKutusuYap } from './toast';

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
