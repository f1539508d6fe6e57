/*
 * Holds at most one question per provider: a new one replaces the one on show, without calling its
 * callbacks. `ac` and `kapat` tell the box whether its provider is there, and that decides where
 * the next question goes. The id lets a closing dialog clear its own question and no later one.
 */
import { createContext, useContext } from 'react';
import { createStateBox } from '../../base/createStateBox';
import { uniqKodOlustur } from '../../base/uniqKodOlustur';

export type AlertModalIstegi = {
  baslik?: string;
  /** Without it nothing shows. */
  bilgi?: string;
  onTamam?: () => void;
  onVazgec?: () => void;
  tamamYazisi?: string;
  vazgecYazisi?: string;
  noVazgec?: boolean;
  noCloseOnPressBackground?: boolean;
};

export type AlertKaydi = AlertModalIstegi & { id: string; timestamp: number };

/** The question of one provider. Asked after it has gone, a question shows in the next one outside. */
export function alertKutusuYap(disarisi?: AlertKutusu): AlertKutusu {
  const alert = createStateBox<AlertKaydi | null>('alert', null);
  let kapandi = false;
  const showAlert = (istek: AlertModalIstegi) => {
    // If the outer box is closed too, it passes the question on in turn; the outermost keeps it.
    if (kapandi && disarisi) return disarisi.showAlert(istek);
    // Fields are copied by name, so a new one in `AlertModalIstegi` has to be added here as well,
    // or it is dropped.
    alert.set({
      baslik: istek.baslik,
      bilgi: istek.bilgi,
      onTamam: istek.onTamam,
      onVazgec: istek.onVazgec,
      tamamYazisi: istek.tamamYazisi,
      vazgecYazisi: istek.vazgecYazisi,
      noVazgec: istek.noVazgec,
      noCloseOnPressBackground: istek.noCloseOnPressBackground,
      id: uniqKodOlustur(),
      timestamp: Date.now(),
    });
  };
  return {
    alert,
    showAlert,
    hideAlert: (id) => {
      // A question asked by the button that ends this one stays.
      if (!id || alert.get()?.id === id) alert.set(null);
    },
    ac: () => {
      kapandi = false;
    },
    // A question already on show stays in this box; unlike toasts, it is not moved outside.
    kapat: () => {
      kapandi = true;
    },
  };
}

export type AlertKutusu = {
  alert: ReturnType<typeof createStateBox<AlertKaydi | null>>;
  showAlert: (istek: AlertModalIstegi) => void;
  hideAlert: (id?: string) => void;
  ac: () => void;
  kapat: () => void;
};

/**
 * No default box, so the hook can tell that a provider is missing.
 */
export const AlertContext = createContext<AlertKutusu | undefined>(undefined);

export function useAlertKutusu() {
  const kutu = useContext(AlertContext);
  if (!kutu) throw new Error('useAlertContext must be used within an AlertProvider');
  return kutu;
}
