import { gidenAnahtarlar, gidenleriDinle } from '../base/gidenIslem';
import { store } from '../state/store';
import type { DegisimKaydi } from './DegisimKaydi';
import { degisimCevap } from './degisimler';

const kuyruk = () => store.getState().dataDegisim.degisimler as DegisimKaydi[];

/** How long the queue was when each work now under way began: the service may not know of what came after. */
let baslangiclar = new Map<string, number>();
gidenleriDinle(() => {
  const simdi = kuyruk().length;
  baslangiclar = new Map(gidenAnahtarlar().map((ad) => [ad, baslangiclar.get(ad) ?? simdi]));
});

/** Taken when a request leaves: lays over its reply what has changed on the phone and the reply can't know of. */
export function arayaGirenler() {
  const bas = Math.min(kuyruk().length, ...baslangiclar.values());
  return <C extends object>(cevap: C): C =>
    kuyruk()
      .slice(bas)
      .reduce((sonuc, degisim) => degisimCevap(degisim, sonuc) as C, cevap);
}

/**
 * The same for what is no published record. A change is written down when the service has it, and must do no harm
 * to a reply that holds it already.
 */
export function degisimGunlugu<S>() {
  const degisimler: ((eski: S) => S)[] = [];
  return {
    yaz(degisim: (eski: S) => S) {
      degisimler.push(degisim);
      return degisim;
    },
    arayaGirenler() {
      const bas = degisimler.length;
      return (cevap: S) => degisimler.slice(bas).reduce((sonuc, degisim) => degisim(sonuc), cevap);
    },
  };
}
