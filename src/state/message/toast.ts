/*
 * Builds a box of toasts per provider, with a controller for callers and `ekle` for the boxes
 * inside it. A toast is stamped when it enters the list, and that stamp is what `kapat` uses to
 * work out the time left. Hiding and clearing reach this box's own list, not toasts already moved
 * outside.
 */
import { createContext, useContext } from 'react';
import { createStateBox } from '../../base/createStateBox';
import { uniqKodOlustur } from '../../base/uniqKodOlustur';
import { appStateBox } from '../appStateBox';

export type Toast = {
  id: string;
  message: string;
  error: boolean;
  warning: boolean;
  duration: number;
  timestamp: number;
};

type ToastSecenekleri = Partial<Pick<Toast, 'error' | 'warning' | 'duration'>>;

export type ToastDenetimi = {
  showToast: (message: string, secenekler?: ToastSecenekleri) => void;
  hideToast: (id: string) => void;
  clearAllToasts: () => void;
};

/**
 * In milliseconds; a toast with this much left or less is dropped instead of moved.
 */
const EN_AZ_SURE = 700;

/** What is told while the app is away would be gone before anybody reads it. */
function ondeyken(islem: () => void) {
  if (appStateBox.get()) return islem();
  // Unsubscribing first makes the action run once, at the next change of the app state.
  const birak = appStateBox.subscribe(() => {
    birak();
    islem();
  });
}

/** The toasts of one provider. When it goes, what has not run out goes on in the next one outside. */
export function toastKutusuYap(disarisi?: ToastKutusu) {
  const liste = createStateBox<Toast[]>('toast', []);
  let kapandi = false;

  const ekle = (toast: Toast) => {
    // Checked when the toast is added, so one held back while the app was away still goes outside
    // if the provider has closed meanwhile.
    if (kapandi && disarisi) disarisi.ekle(toast);
    else liste.update((eski) => [...eski, toast]);
  };
  const denetim: ToastDenetimi = {
    showToast: (message, { error = false, warning = false, duration = 3500 } = {}) =>
      ondeyken(() =>
        ekle({ id: uniqKodOlustur(), message, error, warning, duration, timestamp: Date.now() }),
      ),
    hideToast: (id) => liste.update((eski) => eski.filter((toast) => toast.id !== id)),
    clearAllToasts: () => liste.set([]),
  };
  return {
    liste,
    denetim,
    ekle,
    ac: () => {
      kapandi = false;
    },
    kapat: () => {
      // Set before the list is emptied, so a toast raised from then on goes outside.
      kapandi = true;
      if (!disarisi) return;
      const kalanlar = liste.get();
      liste.set([]);
      for (const toast of kalanlar) {
        // Raised at 0 for 3500 ms and closed at 3000, a toast has 500 left and is dropped; closed
        // at 100, it goes on with 3400. The new stamp matches the shortened duration, so a second
        // move subtracts correctly.
        const duration = toast.timestamp + toast.duration - Date.now();
        if (duration > EN_AZ_SURE) disarisi.ekle({ ...toast, duration, timestamp: Date.now() });
      }
    },
  };
}

export type ToastKutusu = {
  liste: ReturnType<typeof createStateBox<Toast[]>>;
  denetim: ToastDenetimi;
  ekle: (toast: Toast) => void;
  ac: () => void;
  kapat: () => void;
};

export const ToastContext = createContext<ToastKutusu | undefined>(undefined);

export function useToastKutusu() {
  const kutu = useContext(ToastContext);
  if (!kutu) throw new Error('useToastContext must be used within a ToastProvider');
  return kutu;
}

export const useToastContextController = () => useToastKutusu().denetim;
