/*
 * Opens the draft of a place and gives undefined until it has come, dropping one that arrives
 * after the place has changed.
 */
import { useEffect, useState } from 'react';
import { type Taslak, taslakAc } from './taslak';

/** What `taslakAc` gives, once the phone has been read. */
export function useTaslak<D extends object>(yer: string, yeniMi = false) {
  const [acilan, setAcilan] = useState<{ yer: string; taslak: Taslak<D> }>();
  useEffect(() => {
    let gectiMi = false;
    void taslakAc<D>(yer, yeniMi).then((taslak) => {
      if (!gectiMi) setAcilan({ yer, taslak });
    });
    return () => {
      gectiMi = true;
    };
  }, [yer, yeniMi]);
  // Right after `yer` changes, the state still holds the old place's draft.
  return acilan?.yer === yer ? acilan.taslak : undefined;
}
