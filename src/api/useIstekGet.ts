/*
 * Gives a view a function that reads from the service and answers with a reply record even when
 * the request fails. Each call cancels the running one of the same path unless told otherwise,
 * registers its own controller, waits, and removes the controller before any toast is shown.
 * Failures are turned into records in the catch, so callers test the result instead of catching.
 */
import { useRef } from 'react';
import { consoleLog } from '../base/log/consoleLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useCeviri } from '../lang/useCeviri';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useMesaj } from '../state/message/useMesaj';
import { useOturumSuruyorMu } from '../state/useOturumSuruyorMu';
import { apiHataOlustur } from './apiHataOlustur';
import { IptalHatasi } from './httpIstek';
import { istemciGet } from './istemciGet';
import { kendiOturumundaOku } from './kendiOturumunda';
import { redMetni } from './redMetni';
import { useHataMetni } from './useHataMetni';

export type IstekGetAyarlari = {
  /** Exactly false: a running request of the same path goes on. */
  abortOnceki?: boolean;
  noHataMesaji?: boolean;
  /**
   * Success messages only; `noHataMesaji` covers refusals and thrown errors alike.
   */
  noBilgiMesaji?: boolean;
  responseType?: 'json' | 'blob';
  forceDomain?: string;
};

/** One read at a time for each path; a new call cancels the one before. */
export function useIstekGet(debug = false) {
  // Running requests by path. The map belongs to one use of the hook, so two views reading the
  // same path don't cancel each other.
  const surenler = useRef(new Map<string, AbortController>());
  const ceviriOrtak = useCeviri('ortak');
  const { mesajBilgi, mesajHata } = useMesaj();
  const hataMetni = useHataMetni(ceviriOrtak.baglantiHatasi);
  const oturumSuruyorMu = useOturumSuruyorMu();

  return useNonReactiveCallback(
    async <S = Record<string, unknown>>(
      sayfa: string,
      params?: object | null,
      ayarlar: IstekGetAyarlari = {},
    ): Promise<ApiCevabi<S>> => {
      const { abortOnceki, noHataMesaji, noBilgiMesaji, responseType, forceDomain } = ayarlar;
      const onceki = surenler.current.get(sayfa);
      // Only the path counts, not the params: a call for id 2 cancels the one still running for id
      // 1.
      if (abortOnceki !== false && onceki) {
        consoleLog('Önceki istek iptal ediliyor', sayfa);
        onceki.abort();
      }
      const kesici = new AbortController();
      surenler.current.set(sayfa, kesici);
      const bitti = () => {
        // A cancelled request can end after its successor has registered under the same path.
        // Without the comparison it would delete the successor's controller, and the next call
        // could no longer cancel that one.
        if (surenler.current.get(sayfa) === kesici) surenler.current.delete(sayfa);
      };
      try {
        const { signal } = kesici;
        const istek = { sayfa, params, debug, signal, responseType, ceviriOrtak, forceDomain };
        const cevap = await kendiOturumundaOku(oturumSuruyorMu, () => istemciGet<S>(istek));
        bitti();
        if (!noHataMesaji) mesajHata(redMetni(cevap, ceviriOrtak.birHataOlustu));
        if (cevap.bilgiMesaji && !noBilgiMesaji) mesajBilgi(cevap.bilgiMesaji);
        return cevap;
      } catch (hata) {
        bitti();
        // A cancelled read ends without a toast, since the reader has lost nothing; the caller can
        // tell it by the kind `abort`.
        if (hata instanceof IptalHatasi) return apiHataOlustur('İstek iptal edildi', 'abort');
        const metin = hataMetni(hata);
        if (!noHataMesaji) mesajHata(metin);
        return apiHataOlustur(metin, 'diger', hata);
      }
    },
  );
}
