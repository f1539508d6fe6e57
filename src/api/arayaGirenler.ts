import { store } from '../state/store';
import type { DegisimKaydi } from './DegisimKaydi';
import { degisimCevap } from './degisimler';

const kuyruk = () => store.getState().dataDegisim.degisimler as DegisimKaydi[];

/** Taken when a request leaves: lays what has changed on the phone since over its reply, which can't know of it. */
export function arayaGirenler() {
  const bas = kuyruk().length;
  return <C extends object>(cevap: C): C =>
    kuyruk()
      .slice(bas)
      .reduce((sonuc, degisim) => degisimCevap(degisim, sonuc) as C, cevap);
}
