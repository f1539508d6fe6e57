import { arayaGirenler } from '../../../api/arayaGirenler';
import { createStateBox, type StateBox } from '../../../base/createStateBox';
import type { Okur } from '../../../records/okur';

type Oneriler = {
  durum: 'bekliyor' | 'yukleniyor' | 'hata' | 'dolu';
  liste: Partial<Okur>[];
  /** Lays over the cards what has changed since they came. */
  guncelle: ReturnType<typeof arayaGirenler>;
};

const ilk: Oneriler = { durum: 'bekliyor', liste: [], guncelle: (cevap) => cevap };
const kutular = new WeakMap<object, StateBox<Oneriler>>();

/** The suggestions of a list's row, which outlive the view that a list takes away from it. */
export function oneriKutusu(satir: object) {
  const kutu = kutular.get(satir) ?? createStateBox('takipOnerileri', ilk);
  kutular.set(satir, kutu);
  return kutu;
}

/** The same cards as they are now; the same record when none has changed. */
export function guncelOneriler(oneriler: Oneriler): Oneriler {
  const { liste, guncelle } = oneriler;
  const yeniler = liste.map((okur) => guncelle({ okur }).okur);
  if (yeniler.every((okur, sira) => okur === liste[sira])) return oneriler;
  return { ...oneriler, liste: yeniler, guncelle: arayaGirenler() };
}
