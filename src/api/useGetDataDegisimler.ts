import { type RefObject, useEffect, useState } from 'react';
import { store } from '../app/store';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import type { DegisimKaydi } from './DegisimKaydi';
import { degisimListe } from './degisimler';

const kuyruk = () => store.getState().dataDegisim.degisimler as DegisimKaydi[];

/** Hands each record published from now on to the callback, once and in order. */
export function useGetDataDegisimler(islem: (kayit: DegisimKaydi) => void, _etiket?: string) {
  const sonIslem = useNonReactiveCallback(islem);
  const [ilkSayi] = useState(() => kuyruk().length);
  useEffect(() => {
    let islenen = ilkSayi;
    const isle = () => {
      const kayitlar = kuyruk();
      if (islenen >= kayitlar.length) return;
      const yeniler = kayitlar.slice(islenen);
      islenen = kayitlar.length;
      for (const kayit of yeniler) sonIslem(kayit);
    };
    isle();
    return store.subscribe(isle);
  }, [ilkSayi, sonIslem]);
}

/** Keeps the rows of a list in step. */
export function useGetDegisimlerListe<T>(satirlar: RefObject<T>, ayarla: (yeni: T) => void) {
  useGetDataDegisimler((kayit) => {
    const [oldu, yeni] = degisimListe(kayit, satirlar.current);
    if (oldu) ayarla(yeni as T);
  }, 'liste');
}
