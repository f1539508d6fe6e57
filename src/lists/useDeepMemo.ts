import { useState } from 'react';
import { objectEsitMi } from '../app/objectEsitMi';

/** A computed value that stays the same while its inputs stay deeply equal. */
export function useDeepMemo<T>(hesapla: () => T, girdiler: unknown): T {
  const [kayit, setKayit] = useState(() => ({ girdiler, deger: hesapla() }));
  if (kayit.girdiler === girdiler || objectEsitMi(kayit.girdiler, girdiler)) return kayit.deger;
  const yeni = { girdiler, deger: hesapla() };
  setKayit(yeni);
  return yeni.deger;
}
