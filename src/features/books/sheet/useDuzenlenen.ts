import { useState } from 'react';

/** What a row edits: what is typed lies over the stored record, also when a newer one comes meanwhile. */
export function useDuzenlenen<T extends object>(gelen: T, soruldu = 0) {
  const [sonKayit, setSonKayit] = useState<{ deger: T; an: number }>();
  const [yazilan, setYazilan] = useState<Partial<T>>({});
  // A record that was asked for before the last save may not know of it; a later one has the last word.
  const kayitli = sonKayit && soruldu <= sonKayit.an ? sonKayit.deger : gelen;
  return {
    kayitli,
    simdiki: { ...kayitli, ...yazilan },
    yaz: (alanlar: Partial<T>) => setYazilan((eski) => ({ ...eski, ...alanlar })),
    /** The service has it. What was typed since stays. */
    kaydedildi: (yeni: T) => {
      setSonKayit({ deger: yeni, an: Date.now() });
      setYazilan((eski) => (eski === yazilan ? {} : eski));
    },
  };
}
