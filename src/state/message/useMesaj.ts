/*
 * Turns a text, or an object with a text, into a toast of the nearest provider, as information or
 * as an error. Null, undefined and an empty text show nothing.
 */
import { useMemo } from 'react';
import { type ToastDenetimi, useToastContextController } from './toast';

export type MesajIstegi = string | { mesaj: string; uzun?: boolean };

const KISA = 3500;
const UZUN = 6000;

// Messages come from the service and may be missing.
const gosterici = (denetim: ToastDenetimi, error: boolean) => (istek?: MesajIstegi | null) => {
  const { mesaj, uzun } = typeof istek === 'string' ? { mesaj: istek, uzun: false } : (istek ?? {});
  if (mesaj) denetim.showToast(mesaj, { error, duration: uzun ? UZUN : KISA });
};

export function useMesaj() {
  const denetim = useToastContextController();
  // Both functions keep their identity while the controller is the same, so they can stand in
  // dependency lists.
  return useMemo(
    () => ({ mesajBilgi: gosterici(denetim, false), mesajHata: gosterici(denetim, true) }),
    [denetim],
  );
}
export const useMesajBilgi = () => useMesaj().mesajBilgi;
export const useMesajHata = () => useMesaj().mesajHata;
/**
 * These names all lead to the same hooks, so a change above reaches their users too.
 */
export {
  useMesaj as useMesaj_eski,
  useMesaj as useMesajContext,
  useMesajBilgi as useMesajBilgi_eski,
  useMesajBilgi as useMesajBilgiContext,
  useMesajHata as useMesajHata_eski,
  useMesajHata as useMesajHataContext,
};
