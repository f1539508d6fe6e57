import { doluYazi } from './doluYazi';

/** What there is of some values of a reply, in one line: "Can · 320 sayfa". */
export const noktali = (...degerler: unknown[]): string =>
  degerler
    .map((deger) => doluYazi`${deger}`)
    .filter(Boolean)
    .join(' · ');
