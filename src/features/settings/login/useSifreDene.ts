import { useRef } from 'react';
import { useApiPostObj } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';

type Denenen = { kadi: unknown; sifre: unknown };

/**
 * For a form that sets a password and has failed. If its answer was lost, the service may have done it all the same, and
 * refuses the next try: then the password signs in, and its code comes back.
 */
export function useSifreDene() {
  const apiPost = useApiPostObj();
  const cevapsiz = useRef<unknown>(undefined);
  return useNonReactiveCallback(async (cevap: { cevapsiz?: unknown }, data: Denenen) => {
    if (cevap.cevapsiz) cevapsiz.current = data.kadi;
    if (cevapsiz.current !== data.kadi) return undefined;
    const giris = await apiPost<ApiCevabi & { oturumkodu?: string }>({
      url: 'girisYap',
      data,
      noMesaj: 1,
    });
    return giris.oturumkodu;
  });
}
