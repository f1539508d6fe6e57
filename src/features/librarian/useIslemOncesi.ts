import { useEffect, useState } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Sayi } from '../../records/degerler';

/**
 * The first step of an action that needs the service's consent: asked once, when its form opens. A refusal, and a
 * question that failed, close the form for good. `useIslemTamamla` is the second step.
 */
export function useIslemOncesi<C extends ApiCevabi>(yol: string, id: Sayi | undefined) {
  const apiGet = useApiGet();
  const [cevap, setCevap] = useState<C>();
  const sor = useNonReactiveCallback(async () => {
    if (id) setCevap(await apiGet<C>(`${yol}-oncesi`, { id }));
  });
  useEffect(() => void sor(), [sor]);
  return { cevap, redMi: !!cevap && !!(cevap.hata || cevap.hataMesaji) };
}
