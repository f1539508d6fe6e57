/*
 * Gives tests a fake fetch and a drawing of hooks with the providers they need. sahteServis
 * replaces the global fetch and records its calls; hookCiz draws the hooks and exposes the toasts
 * and the open question. Call sahteServis before a hook sends anything.
 */
import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { DilProvider } from '../lang/DilProvider';
import type { Dil } from '../lang/diller';
import { AlertContext, alertKutusuYap } from '../state/message/alert';
import { ToastContext, toastKutusuYap } from '../state/message/toast';
import { store } from '../state/store';
import { QueryProvider } from './QueryProvider';

/** What the service answers next; without a text it never does. */
export type SahteCevap = { metin?: string; status?: number; kopuk?: boolean };

/** A service made of plain values, for tests of the request roads. */
export function sahteServis() {
  const gidenler: { adres: string; istek: RequestInit }[] = [];
  const okunanDosyalar: string[] = [];
  const servis = { cevap: { metin: '{"bilgi":1}' } as SahteCevap, gidenler, okunanDosyalar };

  const sahteFetch = (adres: string, istek?: RequestInit) => {
    // Uploads read their file through fetch too. Such paths are kept apart, so gidenler counts
    // only requests to the service.
    if (!adres.startsWith('http')) {
      okunanDosyalar.push(adres);
      return Promise.resolve({ blob: async () => new Blob(['x']) });
    }
    gidenler.push({ adres, istek: istek ?? {} });
    // Read at the moment of the call, so a test can set the next reply while an earlier request is
    // still pending.
    const { metin, status = 200, kopuk } = servis.cevap;
    return new Promise((coz, reddet) => {
      // A plain error without a reason: httpIstek has to tell a cancellation from a timeout by its
      // signals, not by this error.
      istek?.signal?.addEventListener('abort', () => reddet(new Error('Aborted')));
      if (kopuk) reddet(new TypeError('Network request failed'));
      else if (metin !== undefined) {
        coz({ ok: status < 300, status, text: async () => metin });
      }
    });
  };
  globalThis.fetch = sahteFetch as unknown as typeof fetch;
  return servis;
}

/** Draws hooks below all that the request roads read. */
export function hookCiz<T>(hook: () => T, ilkDil: Dil = 'tr') {
  // New boxes for each drawing keep toasts and questions apart; the store is shared by all of
  // them.
  const toast = toastKutusuYap();
  const alert = alertKutusuYap();
  const ortam = { dil: ilkDil };
  return {
    ...renderHook(hook, {
      // Reads ortam.dil at each drawing, so a test changes the language by setting it and drawing
      // again.
      wrapper: ({ children }) => (
        <Provider store={store}>
          <DilProvider dil={ortam.dil}>
            <ToastContext value={toast}>
              <AlertContext value={alert}>
                <QueryProvider currentDid={1}>{children}</QueryProvider>
              </AlertContext>
            </ToastContext>
          </DilProvider>
        </Provider>
      ),
    }),
    /** A new language shows from the next drawing on. */
    ortam,
    toastlar: () => toast.liste.get().map(({ message, error }) => [message, error]),
    soru: () => alert.alert.get(),
  };
}
