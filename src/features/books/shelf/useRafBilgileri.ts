/*
 * Holds a reader's record and library lists, starting from what the previous page left in the
 * router cache and asking the service only for what is lacking. Callers can feed in newer data
 * through the same merge that the request uses.
 */
import { useEffect, useState } from 'react';
import { useIstekGet } from '../../../api/useIstekGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import type { Okur } from '../../../records/okur';
import type { KitaplikBilgileri } from './kitaplikBilgileri';

type Bilgiler = { kitaplikBilgiler?: KitaplikBilgileri | null; okur?: Partial<Okur> | null };

/**
 * An empty array passes: a library with no shelves is still an answer, unlike a missing or null
 * list.
 */
const raflariVarMi = (bilgiler?: KitaplikBilgileri | null) => Array.isArray(bilgiler?.raflar);

/** Whose library a page shows, and the lists in it. */
export function useRafBilgileri(kadi: string) {
  const istekGet = useIstekGet();
  const verilen = useGetRouterCache<Bilgiler>('[id]/kitaplari/[raf]');
  const [{ kitaplikBilgiler, okur }, setBilgiler] = useState<Bilgiler>(verilen ?? {});
  const [gelmediMi, setGelmediMi] = useState(false);

  // Merges part by part, so an answer with only the reader keeps the lists already held, and the
  // other way round.
  const bilgileriAl = useNonReactiveCallback((yeni: Bilgiler) =>
    setBilgiler((eski) => ({
      kitaplikBilgiler: raflariVarMi(yeni.kitaplikBilgiler)
        ? yeni.kitaplikBilgiler
        : eski.kitaplikBilgiler,
      okur: yeni.okur ?? eski.okur,
    })),
  );
  const oku = useNonReactiveCallback(async () => {
    if (okur?.adi && raflariVarMi(kitaplikBilgiler)) return;
    setGelmediMi(false);
    const cevap = await istekGet<Bilgiler>('v2/uyeler/kitaplar/bilgiler', { kadi });
    // An aborted request says nothing about the service, so it must not raise the failure flag.
    if (cevap.hataTuru === 'abort') return;
    if (cevap._sonuc) bilgileriAl(cevap._sonuc);
    // Judged by the lists alone: an answer that brings only the reader still counts as not
    // arrived.
    setGelmediMi(!raflariVarMi(cevap._sonuc?.kitaplikBilgiler));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another reader's library is asked for anew
  useEffect(() => void oku(), [oku, kadi]);

  return {
    kitaplikBilgiler: raflariVarMi(kitaplikBilgiler) ? kitaplikBilgiler : undefined,
    okur,
    gelmediMi,
    bilgileriAl,
    yenidenDene: () => void oku(),
  };
}
