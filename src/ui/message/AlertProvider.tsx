/*
 * Gives the subtree its own alert box and draws the current alert as a modal. The box opens on
 * mount, closes on unmount and travels down by context. The container subscribes to the alert, and
 * a button press or a closed sheet runs the matching callback and then hides that alert by its id.
 */
import {
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { AlertContext, alertKutusuYap, useAlertKutusu } from '../../state/message/alert';
import { AlertModal } from './AlertModal';

export function AlertProviderOz({ children }: { children: ReactNode }) {
  const disarisi = useContext(AlertContext);
  // The outer box is read at the first render only; a later one doesn't replace this box.
  const [kutu] = useState(() => alertKutusuYap(disarisi));
  useEffect(() => {
    kutu.ac();
    return kutu.kapat;
  }, [kutu]);
  return <AlertContext value={kutu}>{children}</AlertContext>;
}

export function useAlertContext() {
  const { alert, showAlert, hideAlert } = useAlertKutusu();
  return { alert: useSyncExternalStore(alert.subscribe, alert.get), showAlert, hideAlert };
}

export function AlertReduxContainer() {
  const { alert, hideAlert } = useAlertContext();
  const biten = useRef('');
  if (!alert) return null;
  const bitir = (eylem?: () => void) => () => {
    // A button that is pressed twice acts once.
    if (biten.current === alert.id) return;
    // Set before the action, because the sheet's closing also ends in vazgec: after a confirmed
    // alert it finds the id spent and doesn't cancel it.
    biten.current = alert.id;
    eylem?.();
    hideAlert(alert.id);
  };
  const vazgec = bitir(alert.onVazgec);
  return (
    <AlertModal
      id={alert.id}
      baslik={alert.baslik}
      bilgi={alert.bilgi}
      tamamYazisi={alert.tamamYazisi}
      vazgecYazisi={alert.vazgecYazisi}
      noCloseOnPressBackground={alert.noCloseOnPressBackground}
      noVazgec={alert.noVazgec || !alert.onTamam}
      visible={!!alert.bilgi}
      onTamam={bitir(alert.onTamam)}
      onVazgec={vazgec}
      onClose={vazgec}
    />
  );
}

export const AlertProvider = ({ children }: { children: ReactNode }) => (
  <AlertProviderOz>
    <AlertReduxContainer />
    {children}
  </AlertProviderOz>
);
