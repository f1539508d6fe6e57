import { gidenler, gidenleriDinle } from '../base/gidenIslem';
import { store } from '../state/store';
import type { DegisimKaydi } from './DegisimKaydi';
import { degisimCevap } from './degisimler';

const kuyruk = () => store.getState().dataDegisim.degisimler as DegisimKaydi[];

/** Which changes the works now under way began with: the service may not know of them yet. */
let surenler = new Map<object, { bas: number; son: number }>();
function aralikYap() {
  const bas = kuyruk().length;
  const aralik = { bas, son: Number.POSITIVE_INFINITY };
  void Promise.resolve().then(() => {
    aralik.son = kuyruk().length;
  });
  return aralik;
}
gidenleriDinle(() => {
  surenler = new Map(gidenler().map((giden) => [giden, surenler.get(giden) ?? aralikYap()]));
});

/** Taken when a request leaves: lays over its reply what has changed on the phone and the reply can't know of. */
export function arayaGirenler() {
  const simdi = kuyruk().length;
  const bilinmeyenler = [...surenler.values(), { bas: simdi, son: Number.POSITIVE_INFINITY }];
  return <C extends object>(cevap: C): C =>
    kuyruk()
      .filter((_, sira) => bilinmeyenler.some(({ bas, son }) => sira >= bas && sira < son))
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
