import { useState } from 'react';

/** State of a view that belongs to the record in it: it starts anew whenever a list puts another one there. */
export function useKayitDurumu<D>(kayitKey: unknown, ilk: D) {
  const [durum, setDurum] = useState({ kayitKey, deger: ilk });
  const ayniMi = Object.is(durum.kayitKey, kayitKey);
  // Drawn over at once; left as it is, the old state would be back with its record.
  if (!ayniMi) setDurum({ kayitKey, deger: ilk });
  return [ayniMi ? durum.deger : ilk, (deger: D) => setDurum({ kayitKey, deger })] as const;
}
