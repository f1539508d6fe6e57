import { useState } from 'react';

/** A row's own copy of its owner's value, which a press may change ahead of the owner. */
export function useGosterilenDeger<T>(deger: T) {
  const [durum, setDurum] = useState({ sahibinki: deger, gosterilen: deger });
  const guncel = Object.is(durum.sahibinki, deger)
    ? durum
    : { sahibinki: deger, gosterilen: deger };
  if (guncel !== durum) setDurum(guncel);
  return [
    guncel.gosterilen,
    (gosterilen: T) => setDurum({ sahibinki: deger, gosterilen }),
  ] as const;
}
