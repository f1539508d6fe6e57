import type { Hikaye } from '../../api/kayit/hikaye';
import type { Kartlar, Satir, SeritKarti } from '../../lists/kartlar';
import { HikayeItem } from './cards/HikayeItem';
import { HikayeYatayItem } from './cards/HikayeYatayItem';

export const hikayeKartlari: Kartlar = {
  satir: { hikaye: ({ item }: Satir<Hikaye>) => <HikayeItem item={item} uxTuru="duzListe" /> },
  serit: { hikayeler: ({ oge }: SeritKarti<Hikaye>) => <HikayeYatayItem item={oge} /> },
};
