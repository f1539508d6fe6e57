import { type RefObject, useEffect, useRef } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { cokmeBildirici } from '../device/reports/cokmeBildirici';
import { store } from '../state/store';
import type { DegisimKaydi } from './DegisimKaydi';
import { degisimListe } from './degisimler';

const kuyruk = () => store.getState().dataDegisim.degisimler as DegisimKaydi[];

/** Hands each record published from now on to the callback, once and in order. */
export function useGetDataDegisimler(islem: (kayit: DegisimKaydi) => void, _etiket?: string) {
  const sonIslem = useNonReactiveCallback(islem);
  const islenen = useRef(kuyruk().length);
  useEffect(() => {
    let suruyorMu = false;
    const isle = () => {
      // A callback may publish in turn: what it publishes waits for the records before it.
      if (suruyorMu) return;
      suruyorMu = true;
      try {
        for (let kayit = kuyruk()[islenen.current]; kayit; kayit = kuyruk()[islenen.current]) {
          islenen.current++;
          try {
            sonIslem(kayit);
          } catch (hata) {
            // Thrown on, it would reach the publisher, and no view after this one would hear of the change.
            cokmeBildirici.bildir(hata);
          }
        }
      } finally {
        suruyorMu = false;
      }
    };
    isle();
    return store.subscribe(isle);
  }, [sonIslem]);
}

/** Keeps the rows of a list in step. */
export function useGetDegisimlerListe<T>(satirlar: RefObject<T>, ayarla: (yeni: T) => void) {
  useGetDataDegisimler((kayit) => {
    const [oldu, yeni] = degisimListe(kayit, satirlar.current);
    if (oldu) ayarla(yeni as T);
  }, 'liste');
}
