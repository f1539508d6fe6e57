import { useCallback, useState } from 'react';
import { objectEsitMi } from '../base/objectEsitMi';
import { degisimKayit } from './degisimler';
import { useGetDataDegisimler } from './useGetDataDegisimler';

/** The record that a page is about: follows every change of it, wherever it was made. */
export function useGuncelKayit<K extends object>(turu: string, ilk?: K) {
  const [kayit, setKayit] = useState(ilk);
  useGetDataDegisimler((degisim) =>
    setKayit((eski) => {
      const [oldu, yeni] = degisimKayit(turu, degisim, eski);
      return oldu ? (yeni as K) : eski;
    }),
  );
  const ayarla = useCallback(
    (yeni: K) => setKayit((eski) => (objectEsitMi(eski, yeni) ? eski : yeni)),
    [],
  );
  return [kayit, ayarla] as const;
}
