import { useEffect, useState } from 'react';
import { useApiGet } from '../../api/useApiGet';
import { nu } from '../../base/nu';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useDonunce } from '../../lists/useDonunceOku';
import type { Sayi } from '../../records/degerler';

/** The record that a page shows, read when it opens and at each return to it. Without an id there is nothing to ask for. */
export function useTekKayit<K extends { id?: Sayi }>(url: string, id: Sayi, alan: string) {
  const apiGet = useApiGet();
  const [kayit, setKayit] = useState<K>();
  const [yukleniyor, setYukleniyor] = useState(!!nu(id));
  const yukle = useNonReactiveCallback(async () => {
    if (!nu(id)) return;
    setYukleniyor(true);
    const cevap = await apiGet(url, { id }, false, !!kayit);
    if (cevap[alan]) setKayit(cevap[alan] as K);
    setYukleniyor(false);
  });
  useEffect(() => void yukle(), [yukle]);
  useDonunce(() => void yukle());
  return { kayit: kayit?.id ? kayit : undefined, yukleniyor, yukle };
}
