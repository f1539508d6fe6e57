import { useEffect } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';

const BEKLEME = 5000;

/** Counts a view of a story or a chapter once it has been open for a while. */
export function useHikayeGosterimEkle({ id, isBolum }: { id?: Sayi; isBolum: boolean }) {
  const apiGet = useApiV2Get();
  useEffect(() => {
    const bekleyen = setTimeout(() => {
      if (!nu(id)) return;
      apiGet({
        url: 'hikayeler/gosterimEkle',
        data: { id, isBolum: Number(isBolum) },
        noMesaj: true,
      });
    }, BEKLEME);
    return () => clearTimeout(bekleyen);
  }, [apiGet, id, isBolum]);
}
