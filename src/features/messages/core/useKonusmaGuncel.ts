/*
 * Keeps a conversation in local state and lays published changes over it, those of the
 * conversation itself and those of its reader, each through its own merge function.
 */
import { useState } from 'react';
import { degisimKonusma, degisimKonusmaOkur } from '../../../api/degisimler';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import type { Konusma } from '../../../records/konusma';

/** A screen's conversation, which follows every change of it and of its reader. */
export function useKonusmaGuncel<K extends Konusma | undefined>(ilk: K | (() => K)) {
  const [konusma, setKonusma] = useState(ilk);
  useGetDataDegisimler(([turu, yeniItem]) =>
    setKonusma((eski) => {
      // Handing back the same object lets React skip the update for changes of other kinds.
      if (turu !== 'konusma' && turu !== 'okur') return eski;
      const [oldu, yeni] =
        turu === 'konusma'
          ? degisimKonusma({ yeniItem, eskiItem: eski })
          : degisimKonusmaOkur({ yeniItem, eskiGonderi: eski });
      return oldu ? (yeni as K) : eski;
    }),
  );
  return [konusma, setKonusma] as const;
}
