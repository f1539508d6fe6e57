import { useState } from 'react';
import { useKaynaktan } from '../../../base/useKaynaktan';

/** What a row edits: what is typed lies over the stored record, also when a newer one comes meanwhile. */
export function useDuzenlenen<T extends object>(gelen: T) {
  const [kayitli, setKayitli] = useKaynaktan(gelen);
  const [yazilan, setYazilan] = useState<Partial<T>>({});
  return {
    kayitli,
    simdiki: { ...kayitli, ...yazilan },
    yaz: (alanlar: Partial<T>) => setYazilan((eski) => ({ ...eski, ...alanlar })),
    /** The service has it. What was typed since stays. */
    kaydedildi: (yeni: T) => {
      setKayitli(yeni);
      setYazilan((eski) => (eski === yazilan ? {} : eski));
    },
  };
}
