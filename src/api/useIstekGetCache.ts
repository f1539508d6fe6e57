/*
 * Reads from the service through React Query, so views with the same path, language and params
 * share one request and one stored reply. The query function fetches and rejects bodies that are
 * no reply, which sets off the retries. Two effects then report the outcome: one follows the time
 * of the last stored reply, the other the final failure. The returned functions read again or
 * overwrite the shared entry.
 */
import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { consoleLog } from '../base/log/consoleLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useCeviri } from '../lang/useCeviri';
import { useDilSafe } from '../lang/useDilSafe';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useMesajHata } from '../state/message/useMesaj';
import { useOturumSuruyorMu } from '../state/useOturumSuruyorMu';
import { apiHataOlustur } from './apiHataOlustur';
import { arayaGirenler } from './arayaGirenler';
import { istemciGet } from './istemciGet';
import { kendiOturumundaOku } from './kendiOturumunda';

export type IstekQueryAyarlari<S> = {
  disabled?: boolean;
  /** The stored reply stays fresh until it is replaced. */
  disableAutoRevalidate?: boolean;
  /**
   * `yenile` reads at every mount, `birSeyYapma` leaves a stored reply alone, and without either a
   * stored reply is read again only when it is stale.
   */
  onMountDavranisi?: 'yenile' | 'birSeyYapma';
  /** Poll, in seconds. */
  intervalSn?: number;
  /** A failure counts at once, and the poll goes on after it. */
  hatadaDaYokla?: boolean;
  /**
   * Stored as if it had been read. Together with `disableAutoRevalidate` it therefore counts as
   * fresh, and mounting sends no request unless `yenile` is asked for.
   */
  fallbackData?: ApiCevabi<S>;
  /**
   * Shows the previous key's reply while the first one for a new key is on its way.
   */
  keepPreviousData?: boolean;
  /**
   * Shapes only what this view gets as `sonuc`; the shared entry stays whole, and `onBasarili`
   * receives that whole entry.
   */
  select?: (cevap: ApiCevabi<S>) => ApiCevabi<S>;
  /** Show failures as toasts. */
  mesajAc?: boolean;
  onBasarili?: (cevap: ApiCevabi<S>) => void;
  debug?: boolean;
};

const TEKRAR_SAYISI = 10;
const HATADAN_SONRA_SN = 5;

/** A read that every view asking for the same thing shares. */
export function useIstekGetCache<S = Record<string, unknown>>(
  sayfa: string,
  params?: object | null,
  ayarlar: IstekQueryAyarlari<S> = {},
) {
  const { intervalSn, hatadaDaYokla = false, onMountDavranisi, mesajAc } = ayarlar;
  const { disableAutoRevalidate } = ayarlar;
  const istemci = useQueryClient();
  const mesajHata = useMesajHata();
  const ceviriOrtak = useCeviri('ortak');
  const { birHataOlustu } = ceviriOrtak;
  const dil = useDilSafe();
  const oturumSuruyorMu = useOturumSuruyorMu();

  // Callers build equal records anew at every drawing.
  const paramsJson = JSON.stringify(params);
  const [sabit, setSabit] = useState({ json: paramsJson, params });
  // Params are compared by their JSON: `{ id: 5 }` built anew gives the same text, so the first
  // record stays in use.
  const guncel = sabit.json === paramsJson ? sabit : { json: paramsJson, params };
  // Setting state while rendering makes React render again at once. It ends there, because the
  // stored JSON then matches.
  if (guncel !== sabit) setSabit(guncel);
  const queryKey = ['IstekQuery', sayfa, dil, guncel.params];

  const { data, error, isLoading, isFetching, isError, refetch, dataUpdatedAt } = useQuery({
    queryKey,
    queryFn: async () => {
      // Called before the read and applied to its reply, so it spans the whole wait.
      const guncelle = arayaGirenler();
      const cevap = await kendiOturumundaOku(oturumSuruyorMu, () =>
        istemciGet<S>({ sayfa, params: guncel.params, ceviriOrtak }),
      );
      // A body that is empty or no JSON is no reply: it is asked for again.
      if (cevap.hataTuru === 'noJson') throw new Error('No reply');
      return guncelle(cevap);
    },
    enabled: !ayarlar.disabled,
    select: ayarlar.select,
    refetchOnWindowFocus: !disableAutoRevalidate,
    refetchOnReconnect: !disableAutoRevalidate,
    refetchOnMount: onMountDavranisi === 'yenile' ? 'always' : onMountDavranisi !== 'birSeyYapma',
    staleTime: disableAutoRevalidate ? Number.POSITIVE_INFINITY : 0,
    initialData: ayarlar.fallbackData,
    placeholderData: ayarlar.keepPreviousData ? keepPreviousData : undefined,
    // Worked out anew from the state of the query: `intervalSn` 20 gives 20,000 ms while things go
    // well. After a final failure it is 5,000 ms with `hatadaDaYokla`, otherwise false, which
    // stops the poll until a read succeeds again.
    refetchInterval: ({ state }) => {
      if (!intervalSn) return false;
      if (state.status !== 'error') return intervalSn * 1000;
      return hatadaDaYokla && HATADAN_SONRA_SN * 1000;
    },
    retry: hatadaDaYokla ? false : TEKRAR_SAYISI,
    // The count starts at 0: 1, 2, 4 and 8 seconds, then 2 ** 4 would give 16 and is held at 10.
    retryDelay: (oncekiler) => Math.min(1000 * 2 ** oncekiler, 10_000),
  });

  // Reads the stored entry rather than `data`, which may have been through `select`. An error text
  // goes first, so a reply with both `hataMesaji` and `bilgi` is not reported as a success.
  const yeniCevap = useNonReactiveCallback(() => {
    const cevap = istemci.getQueryData<ApiCevabi<S>>(queryKey);
    if (cevap?.hataMesaji) {
      if (mesajAc) mesajHata(cevap.hataMesaji);
    } else if (cevap?.bilgi) {
      ayarlar.onBasarili?.(cevap);
    }
  });
  // Depends on the time and not on the reply, because an equal reply keeps its old record and
  // would set off nothing. The time is 0 while nothing is stored; a view that mounts over a stored
  // reply is told of it straight away.
  useEffect(() => {
    if (dataUpdatedAt) yeniCevap();
  }, [dataUpdatedAt, yeniCevap]);

  const basarisizOldu = useNonReactiveCallback(() => {
    if (mesajAc) mesajHata(birHataOlustu);
  });
  // `isError` turns true only once the retries are used up, so the attempts in between stay
  // silent.
  useEffect(() => {
    if (isError) basarisizOldu();
  }, [isError, basarisizOldu]);

  const { debug } = ayarlar;
  useEffect(() => {
    if (debug) consoleLog(sayfa, { isLoading, isFetching, isError, dataUpdatedAt });
  }, [debug, sayfa, isLoading, isFetching, isError, dataUpdatedAt]);

  // Also reads when the query is `disabled`, which holds back only the automatic reads.
  const yenile = useNonReactiveCallback((neden?: string) => {
    if (debug) consoleLog('yenile', sayfa, neden);
    return refetch();
  });
  // Writes to the shared entry, so other views with the same key change too. It counts as a new
  // reply, and `yeniCevap` runs for it.
  const guncelle = useNonReactiveCallback((cevap: ApiCevabi<S>, neden?: string) => {
    if (debug) consoleLog('guncelle', sayfa, neden);
    istemci.setQueryData(queryKey, cevap);
  });

  // A later failure takes nothing away.
  const sonuc: ApiCevabi<S> | undefined =
    isError && !data?.bilgi ? apiHataOlustur(birHataOlustu, 'diger', error) : data;
  return { sonuc, isLoading, isFetching, yenile, guncelle };
}
