/*
 * Draws the newest toasts in a column over the page. Each toast runs its own timers: it starts
 * unseen, turns visible, vanishes and at last asks the box to drop it by id. The list itself lives
 * in the box, and this code just subscribes to it.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { type Toast, useToastContextController, useToastKutusu } from '../../state/message/toast';
import { useUyeAnaYetki } from '../../state/useUyeBilgileri';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

/**
 * With seven toasts in the list the two oldest aren't mounted, so their timers don't run. One that
 * gets back among the last five starts its full duration anew.
 */
const EN_FAZLA = 5;
const GIRIS = 10;
const CIKIS = 300;
/**
 * Age in milliseconds up to which an unseen toast still takes up room; an older one is not drawn,
 * so the others close the gap.
 */
const YENI = 500;
const tam = { opacity: 1 };
const saydam = { opacity: 0 };

// Unseen, only a new one keeps its place.
const gorunmez = (timestamp: number) => (Date.now() - timestamp > YENI ? null : saydam);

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
  const [gorunum, setGorunum] = useState(() => gorunmez(timestamp));

  useEffect(() => {
    const giris = setTimeout(() => setGorunum(tam), GIRIS);
    // The exit starts CIKIS before the end. With a duration of 3000 the toast shows at 10 ms,
    // vanishes at 2700 and leaves the list at 3000. With 700 it is only 400 ms old at its exit, so
    // it turns transparent and keeps its place until it is dropped.
    const cikis = setTimeout(() => {
      setGorunum(gorunmez(timestamp));
      setTimeout(() => hideToast(id), CIKIS);
    }, duration - CIKIS);
    return () => {
      clearTimeout(giris);
      clearTimeout(cikis);
    };
  }, [id, duration, timestamp, hideToast]);

  if (!gorunum) return null;
  const renk = error ? 'beyaz-gunduz' : 'beyaz';
  return (
    <Kap
      accessTitle={message}
      className={`rounded-4 overflow-hidden pv-2 ph-4 max-w-90vw mb-2 ${error ? 'bg-kirmizi' : 'bg-ana-ters'} shadow`}
      style2={gorunum}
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
