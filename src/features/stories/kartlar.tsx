import type { Kartlar } from '../../lists/kartlar';
import { HikayeItem } from './HikayeItem';
import { HikayeYatayItem } from './HikayeYatayItem';

export const hikayeKartlari: Kartlar = {
  satir: { hikaye: ({ item }) => <HikayeItem item={item} uxTuru="duzListe" /> },
  serit: { hikayeler: ({ oge }) => <HikayeYatayItem item={oge} /> },
};
