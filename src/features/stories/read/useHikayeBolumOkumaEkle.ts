/*
 * Sends a chapter's id and its percentage with `noMesaj`, as the reader did not ask for this
 * request.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { HikayeBolum } from '../../../records/hikaye';

type Istek = { item: Pick<HikayeBolum, 'id'>; yuzdelik: number };

/** Tells the service how far a chapter has been read. */
export function useHikayeBolumOkumaEkle() {
  const apiGet = useApiV2Get();
  // Rounding down keeps an unfinished chapter below 100: 99.6 is sent as 99.
  return useNonReactiveCallback(({ item, yuzdelik }: Istek) =>
    apiGet({
      url: 'hikayeler/bolumler/okumaDurumu',
      data: { id: item.id, yuzdelik: Math.floor(yuzdelik) },
      noMesaj: true,
    }),
  );
}
