/*
 * Sends a request in one of three modes, times it and puts a record of the outcome at the head of
 * a list. Failures become records too, so the caller has nothing to catch.
 */
import { useRef, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { uniqKodOlustur } from '../../../base/uniqKodOlustur';

export const istekTurleri = ['fetch', 'apiGet', 'fetch-nojson'] as const;
export type IstekTuru = (typeof istekTurleri)[number];

type Sonuc = {
  sonuc: '✅basarili' | '❌hata';
  sure: string;
  url: string;
  json?: unknown;
  hata?: string;
  timestamp: string;
};

/** Asks any address and keeps what came, the newest first. */
export function useIstekDebug() {
  const apiGet = useApiGet();
  const [sonuclar, setSonuclar] = useState<{ id: string; kayit: Sonuc }[]>([]);
  // Counts requests under way. With two overlapping, the first to end leaves 1 and mesgul stays
  // true; the second leaves 0 and clears it.
  const surenler = useRef(0);
  const [mesgul, setMesgul] = useState(false);

  const iste = async (url: string, turu: IstekTuru) => {
    if (turu === 'apiGet') return apiGet(url);
    // fetch rejects on network failure, not on an HTTP error status, so a 500 with a readable body
    // is recorded as a success.
    const cevap = await fetch(url);
    return turu === 'fetch' ? cevap.json() : cevap.text();
  };
  const cagir = async (url: string, turu: IstekTuru) => {
    surenler.current++;
    setMesgul(true);
    const basla = Date.now();
    // Both outcomes become plain values here, so the count below is lowered after a failure as
    // well.
    const sonuc = await iste(url, turu).then(
      (json) => ({ sonuc: '✅basarili' as const, json }),
      (hata) => ({
        sonuc: '❌hata' as const,
        hata: hata instanceof Error ? hata.message : String(hata),
      }),
    );
    const kayit = {
      ...sonuc,
      sure: `${Date.now() - basla}ms`,
      url,
      timestamp: new Date(basla).toISOString(),
    };
    // Builds on the latest list, so overlapping requests don't drop each other's records. The
    // order is that of finishing, not of starting.
    setSonuclar((eski) => [{ id: uniqKodOlustur(), kayit }, ...eski]);
    surenler.current--;
    setMesgul(surenler.current > 0);
  };
  return { sonuclar, mesgul, cagir, temizle: () => setSonuclar([]) };
}
