import { useEffect, useRef, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';

/**
 * The record of a story's or a chapter's own page, loaded when the page opens and by `yukle`. A failure takes nothing
 * away. `soruldu`: when the app asked for what has come.
 */
export function useProfilItem<T extends object>(url: string, id: number, verilen?: Partial<T>) {
  const apiGet = useApiV2Get();
  const [item, setItem] = useState(verilen);
  const [soruldu, setSoruldu] = useState<number>();
  const [mesgul, setMesgul] = useState(!!id);
  const gidiyorMu = useRef(false);

  const cek = useNonReactiveCallback(async (sessiz: boolean) => {
    if (!id || gidiyorMu.current) return;
    gidiyorMu.current = true;
    setMesgul(true);
    const simdi = Date.now();
    const { profilItem } = await apiGet<ApiCevabi & { profilItem?: T | null }>({
      url,
      data: { id: String(id) },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    gidiyorMu.current = false;
    if (profilItem) {
      setItem(profilItem);
      setSoruldu(simdi);
    }
    setMesgul(false);
  });
  const yukle = useNonReactiveCallback(() => void cek(false));
  /** The same, without a word when it fails: the reader has not asked. */
  const tazele = useNonReactiveCallback(() => void cek(true));
  useEffect(yukle, [yukle]);
  return { item, soruldu, mesgul, yukle, tazele };
}
