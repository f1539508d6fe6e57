/*
 * Gives components functions that show a toast, either plain or marked as an error. Both come from
 * one factory bound to the toast controller, and the exports at the end are further names for the
 * same hooks.
 */
import { useMemo } from 'react';
import { type ToastDenetimi, useToastContextController } from './toast';

export type MesajIstegi = string | { mesaj: string; uzun?: boolean };

const KISA = 3500;
const UZUN = 6000;

const gosterici = (denetim: ToastDenetimi, error: boolean) => (istek?: MesajIstegi) => {
  // A bare string or a missing request becomes the object form with the short duration.
  const { mesaj, uzun } = typeof istek === 'object' ? istek : { mesaj: istek, uzun: false };
  // A missing or empty message shows no toast.
  if (mesaj) denetim.showToast(mesaj, { error, duration: uzun ? UZUN : KISA });
};

export function useMesaj() {
  const denetim = useToastContextController();
  // Both functions keep their identity while the controller stays the same, so they can serve as
  // effect dependencies.
  return useMemo(
    () => ({ mesajBilgi: gosterici(denetim, false), mesajHata: gosterici(denetim, true) }),
    [denetim],
  );
}
export const useMesajBilgi = () => useMesaj().mesajBilgi;
export const useMesajHata = () => useMesaj().mesajHata;
export {
  useMesaj as useMesaj_eski,
  useMesaj as useMesajContext,
  useMesajBilgi as useMesajBilgi_eski,
  useMesajBilgi as useMesajBilgiContext,
  useMesajHata as useMesajHata_eski,
  useMesajHata as useMesajHataContext,
};
