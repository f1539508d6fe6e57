import type { Taslak } from './taslak';

/** Words of something new stay with what they were begun with, such as a topic, wherever they are gone on with. */
export function basladigiyla<D extends object>(taslak: Taslak<D>, gelen: D): D {
  const { kayitli, degistiMi } = taslak.oku();
  const dolular = Object.entries(kayitli).filter(([, deger]) => deger);
  return degistiMi ? { ...gelen, ...Object.fromEntries(dolular) } : gelen;
}
