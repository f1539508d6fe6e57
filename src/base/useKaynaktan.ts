import { useState } from 'react';
import { objectEsitMi } from './objectEsitMi';

/** A value that a view changes on its own until its source changes: then the source has the last word again. */
export function useKaynaktan<T>(kaynak: T) {
  const [yerel, setYerel] = useState<{ kaynak: T; deger: T }>();
  const deger = yerel && objectEsitMi(yerel.kaynak, kaynak) ? yerel.deger : kaynak;
  return [deger, (yeni: T) => setYerel({ kaynak, deger: yeni })] as const;
}
