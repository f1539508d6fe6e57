/*
 * Shows the newest entries of a shared toast list, read through useSyncExternalStore so that a
 * change redraws the container. Each mounted toast runs its own timers: it turns opaque just after
 * mounting, ends a little before its duration is up, and then asks the controller to hide it by
 * id.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { derlemeBilgileri } from '../app/derlemeBilgileri';
import { useUyeAnaYetki } from '../app/useUyeBilgileri';
import { Kap } from './Kap';
import { type Toast, useToastContextController, useToastKutusu } from './toast';
import { Yazi } from './Yazi';

/**
 * Of seven toasts the last five are drawn. One pushed out is unmounted, which clears its pending
 * giris and cikis timers.
 */
const EN_FAZLA = 5;
const GIRIS = 10;
const CIKIS = 300;
const YENI = 500;

export function useToastContext() {
  const { liste } = useToastKutusu();
  return useSyncExternalStore(liste.subscribe, liste.get);
}

const saat = (timestamp: number) =>
  new Date(timestamp).toLocaleTimeString(undefined, { hour: '2-digit', minute: '2-digit' });

function ToastGorunumu({ toast }: { toast: Toast }) {
  const { id, message, error, duration, timestamp } = toast;
  const { hideToast } = useToastContextController();
  const anaYetki = useUyeAnaYetki();
  const [gorunur, setGorunur] = useState(false);
  const [bitti, setBitti] = useState(false);

  // With a duration of 3000 the toast shows at 10 ms, ends at 2700 and calls hideToast at 3000.
  useEffect(() => {
    const giris = setTimeout(() => setGorunur(true), GIRIS);
    const cikis = setTimeout(() => {
      setGorunur(false);
      setBitti(true);
      setTimeout(() => hideToast(id), CIKIS);
    }, duration - CIKIS);
    return () => {
      clearTimeout(giris);
      clearTimeout(cikis);
    };
  }, [id, duration, hideToast]);

  // A finished toast gives up its room at once if it is older than YENI. One that ended sooner,
  // say 300 ms after its timestamp, stays in place transparent.
  if (bitti && Date.now() - timestamp > YENI) return null;
  const renk = error ? 'beyaz-gunduz' : 'beyaz';
  return (
    <Kap
      accessTitle={message}
      className={`rounded-4 overflow-hidden pv-2 ph-4 max-w-90vw mb-2 ${error ? 'bg-kirmizi' : 'bg-ana-ters'} shadow`}
      style2={gorunur ? tam : saydam}
    >
      {(anaYetki || derlemeBilgileri.beta) && (
        <Yazi fontSize={12} color={renk}>{`[${saat(timestamp)}]`}</Yazi>
      )}
      <Yazi fontSize={14} color={renk}>
        {message}
      </Yazi>
    </Kap>
  );
}
/**
 * Constants outside the component keep the same style object across renders.
 */
const tam = { opacity: 1 };
const saydam = { opacity: 0 };

/** The newest toasts, over everything, never in the way of a touch. */
export function ToastContainer() {
  const liste = useToastContext();
  if (!liste.length) return null;
  return (
    <Kap className="pointer-events-none pt-safe z-index-ultra top-10 left w-full fixed flex-center">
      <Kap className="flex-column items-center">
        {liste.slice(-EN_FAZLA).map((toast) => (
          <ToastGorunumu key={toast.id} toast={toast} />
        ))}
      </Kap>
    </Kap>
  );
}
