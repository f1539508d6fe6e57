import { ilkAkisIstegi } from './home/akisIstegi';

/** What the list of the first screen asks for first. */
export const ilkListe = {
  url: 'akis',
  data: { ...ilkAkisIstegi, sayfa: 1, kume: -1, z: 0 },
};
