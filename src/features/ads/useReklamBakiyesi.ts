/*
 * Asks for the balance on mount and then once a minute until unmount. Only a successful reply that
 * carries a balance changes it, so after a failure the last known amount stays, or the 0 it began
 * with.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiV2Get } from '../../api/useApiGet';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Sayi } from '../../records/degerler';
import { useUyeDurum } from '../../state/useUyeBilgileri';

const ARALIK = 60_000;

/** What an advertiser has left to spend, in lira. */
export function useReklamBakiyesi(): Sayi {
  const apiGet = useApiV2Get();
  const uyeMi = useUyeDurum();
  const [bakiye, setBakiye] = useState<Sayi>(0);
  // A request that outlasts the minute makes the next tick skip its turn instead of overlapping.
  const suruyor = useRef(false);
  const sor = useNonReactiveCallback(async () => {
    if (!uyeMi || suruyor.current) return;
    suruyor.current = true;
    const cevap = await apiGet<ApiCevabi & { bakiye?: Sayi }>({
      url: 'rlm/hesaplar/getBakiye',
      noMesaj: 1,
      noGirisPopup: true,
    });
    suruyor.current = false;
    // Compared with null, because 0 is a real balance and must replace the old one.
    if (cevap.bilgi && cevap.bakiye != null) setBakiye(cevap.bakiye);
  });
  useEffect(() => {
    void sor();
    const yoklama = setInterval(() => void sor(), ARALIK);
    return () => clearInterval(yoklama);
  }, [sor]);
  return bakiye;
}
