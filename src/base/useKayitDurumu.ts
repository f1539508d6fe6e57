import { useReducer, useState } from 'react';

/** State of a view that belongs to the record in it: it starts anew whenever a list puts another one there. */
export function useKayitDurumu<D>(kayitKey: unknown, ilk: D) {
  // Kept beside React's own state: a row that gets another record would else be drawn twice.
  'use no memo';
  const [durum] = useState(() => ({ kayitKey, deger: ilk }));
  const [, yenidenCiz] = useReducer((sira: number) => sira + 1, 0);
  if (!Object.is(durum.kayitKey, kayitKey)) {
    durum.kayitKey = kayitKey;
    durum.deger = ilk;
  }
  const ayarla = (deger: D) => {
    // The view may hold another record by now.
    if (!Object.is(durum.kayitKey, kayitKey) || Object.is(durum.deger, deger)) return;
    durum.deger = deger;
    yenidenCiz();
  };
  return [durum.deger, ayarla] as const;
}
