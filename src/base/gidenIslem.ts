import { useEffect, useReducer, useState } from 'react';

export type Deger = string | number | boolean;
type Giden = { anahtar: string; deger: Deger };

const depoYap = () => ({
  gidenler: new Set<Giden>(),
  /** What the service last agreed to (`kaydedilen`). */
  kabuller: new Map<string, { deger: Deger; an: number }>(),
});
/** The member's own, as all of this. */
let depo = depoYap();
const dinleyiciler = new Set<() => void>();
const duyur = () => {
  for (const dinleyici of dinleyiciler) dinleyici();
};

/** Hears of every work that begins or ends. */
export const gidenleriDinle = (dinleyici: () => void) => void dinleyiciler.add(dinleyici);
export const gidenler = () => [...depo.gidenler];
export const kabuller = () => depo.kabuller;

/** Of several works on one thing, the last one shows. */
function gidenDeger(anahtar: string) {
  let deger: Deger | undefined;
  for (const giden of depo.gidenler) if (giden.anahtar === anahtar) deger = giden.deger;
  return deger;
}
export const gidenVarMi = (anahtar: string) => gidenDeger(anahtar) !== undefined;

const oturumlarinki = new Map<string | null, typeof depo>();
/** What a member has under way shows on nobody else's screen, and is still under way when the member is back. */
export function gidenleriDegistir(oturumKodu: string | null, biten: string | null) {
  // Whatever the member comes back to is read anew.
  depo.kabuller.clear();
  oturumlarinki.set(biten, depo);
  depo = oturumlarinki.get(oturumKodu) ?? depoYap();
  duyur();
}

/** Marks a record's work as under way for as long as it takes, for all views of the record. Several may run at once. */
export async function gidenIslem<T>(anahtar: string, deger: Deger, islem: () => Promise<T>) {
  const benimkiler = depo.gidenler;
  const giden = { anahtar, deger };
  benimkiler.add(giden);
  duyur();
  try {
    return await islem();
  } finally {
    benimkiler.delete(giden);
    duyur();
  }
}

/** Ends with the works under way now that are meant, by name or otherwise; undefined when there are none. */
export function gidenlerBitince(hangileri: string | ((anahtar: string) => boolean)) {
  const secilenler = gidenler().filter(({ anahtar }) =>
    typeof hangileri === 'string' ? anahtar === hangileri : hangileri(anahtar),
  );
  if (!secilenler.length) return;
  return new Promise<void>((coz) => {
    const izle = () => {
      if (secilenler.some((giden) => depo.gidenler.has(giden))) return;
      dinleyiciler.delete(izle);
      coz();
    };
    dinleyiciler.add(izle);
  });
}

/** What is under way for the record that the view shows now. */
export function useGiden<D extends Deger>(anahtar: string) {
  // Read in every drawing: a reused row shows its new record at once.
  'use no memo';
  const [, ciz] = useReducer((sira: number) => sira + 1, 0);
  const [son] = useState<{ deger?: Deger }>({});
  son.deger = gidenDeger(anahtar);
  useEffect(() => {
    // Told of nothing new, React may still draw each reused row a second time.
    const izle = () => {
      if (gidenDeger(anahtar) !== son.deger) ciz();
    };
    izle();
    dinleyiciler.add(izle);
    return () => void dinleyiciler.delete(izle);
  }, [anahtar, son]);
  return son.deger as D | undefined;
}
