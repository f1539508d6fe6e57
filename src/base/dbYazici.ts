import { dbRemoveItem, dbSetItem } from './db';

/** Keeps on the phone what `oku` gives: one write after the other, each with the newest value, an empty one with none. */
export function dbYazici(anahtar: string, oku: () => unknown) {
  let yazilacakMi = false;
  let sonIslem: Promise<unknown> = Promise.resolve();
  return () => {
    if (yazilacakMi) return;
    yazilacakMi = true;
    sonIslem = sonIslem.then(() => {
      yazilacakMi = false;
      const deger = oku();
      return deger ? dbSetItem(anahtar, deger) : dbRemoveItem(anahtar);
    });
  };
}
