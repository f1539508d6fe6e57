import { useEffect, useReducer, useState } from 'react';

type Deger = string | number | boolean;
let gidenler = new Map<string, Deger>();
const dinleyiciler = new Set<() => void>();
const duyur = () => {
  for (const dinleyici of dinleyiciler) dinleyici();
};

/** Hears of every work that begins or ends. */
export const gidenleriDinle = (dinleyici: () => void) => void dinleyiciler.add(dinleyici);
export const gidenAnahtarlar = () => [...gidenler.keys()];
export const gidenVarMi = (anahtar: string) => gidenler.has(anahtar);

const oturumlarinki = new Map<string | null, Map<string, Deger>>();
/** What a member has under way shows on nobody else's screen, and is still under way when the member is back. */
export function gidenleriDegistir(oturumKodu: string | null, biten: string | null) {
  oturumlarinki.set(biten, gidenler);
  gidenler = oturumlarinki.get(oturumKodu) ?? new Map();
  duyur();
}

/** Marks a record's work as under way for as long as it takes, for all views of the record. */
export async function gidenIslem<T>(anahtar: string, deger: Deger, islem: () => Promise<T>) {
  const benimkiler = gidenler;
  benimkiler.set(anahtar, deger);
  duyur();
  try {
    return await islem();
  } finally {
    benimkiler.delete(anahtar);
    duyur();
  }
}

/** Ends with the works under way now that are meant; undefined when there are none. */
export function gidenlerBitince(secilirMi: (anahtar: string) => boolean) {
  const secilenler = gidenAnahtarlar().filter(secilirMi);
  if (!secilenler.length) return;
  return new Promise<void>((coz) => {
    const izle = () => {
      if (secilenler.some(gidenVarMi)) return;
      dinleyiciler.delete(izle);
      coz();
    };
    dinleyiciler.add(izle);
  });
}

let kayitSirasi = 0;
/** Saves what views read for themselves: one that opens meanwhile waits with `kayitlarBitince`. Several may run at once. */
export function kayitIslemi<T>(ad: string, islem: () => Promise<T>) {
  kayitSirasi++;
  return gidenIslem(`${ad} ${kayitSirasi}`, true, islem);
}
/** Ends with the saves of this name that are under way now; undefined when there are none. */
export const kayitlarBitince = (ad: string) =>
  gidenlerBitince((anahtar) => anahtar.startsWith(`${ad} `));

/** What is under way for the record that the view shows now. */
export function useGiden<D extends Deger>(anahtar: string) {
  // Read in every drawing: a reused row shows its new record at once.
  'use no memo';
  const [, ciz] = useReducer((sira: number) => sira + 1, 0);
  const [son] = useState<{ deger?: Deger }>({});
  son.deger = gidenler.get(anahtar);
  useEffect(() => {
    // Told of nothing new, React may still draw each reused row a second time.
    const izle = () => {
      if (gidenler.get(anahtar) !== son.deger) ciz();
    };
    izle();
    dinleyiciler.add(izle);
    return () => void dinleyiciler.delete(izle);
  }, [anahtar, son]);
  return son.deger as D | undefined;
}
