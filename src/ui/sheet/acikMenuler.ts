// One list for the whole app: a sheet of a modal screen lies over one of the screen below it.
let acikMenuler: { kapat: () => void }[] = [];

/** The number of sheets open now. */
export const acikMenuSayisi = () => acikMenuler.length;

export function acikMenuEkle(kapat: () => void) {
  const menu = { kapat };
  acikMenuler = [...acikMenuler, menu];
  return () => {
    acikMenuler = acikMenuler.filter((biri) => biri !== menu);
  };
}

/** Closes the sheet presented last; false when none is open. */
export function sonMenuyuKapat(): boolean {
  const son = acikMenuler.at(-1);
  son?.kapat();
  return !!son;
}
