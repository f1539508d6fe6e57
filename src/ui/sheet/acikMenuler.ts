import { createContext } from 'react';
import { createStateBox } from '../../base/createStateBox';

type Menu = { kapat: () => void; ev: object };

// One list for the whole app: a sheet of a modal screen lies over one of the screen below it.
const acikMenuler = createStateBox<Menu[]>('acikMenuler', []);

/** Names the host that sheets lie in, over all else that it holds. */
export const MenuEviContext = createContext<object>({});

/** The number of sheets open now. */
export const acikMenuSayisi = () => acikMenuler.get().length;

export const acikMenuleriDinle = acikMenuler.subscribe;
export const evdeAcikMenuVarMi = (ev: object) => acikMenuler.get().some((menu) => menu.ev === ev);

export function acikMenuEkle(kapat: () => void, ev: object) {
  const menu = { kapat, ev };
  acikMenuler.update((hepsi) => [...hepsi, menu]);
  return () => acikMenuler.update((hepsi) => hepsi.filter((biri) => biri !== menu));
}

/** Closes the sheet presented last; false when none is open. */
export function sonMenuyuKapat(): boolean {
  const son = acikMenuler.get().at(-1);
  son?.kapat();
  return !!son;
}
