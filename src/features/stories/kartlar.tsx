/*
 * Tells the lists which component draws a story, as a row or in a strip. The row of a writer's own
 * story passes nothing but the record, so BenimHikayemItem works there without callbacks.
 */
import type { Kartlar, Satir, SeritKarti } from '../../lists/kartlar';
import type { Hikaye, HikayemItem } from '../../records/hikaye';
import { HikayeYatayItem } from './cards/HikayeYatayItem';
import { HikayeItem } from './HikayeItem';
import { BenimHikayemItem } from './mine/BenimHikayemItem';

export const hikayeKartlari: Kartlar = {
  satir: {
    hikaye: ({ item }: Satir<Hikaye>) => <HikayeItem item={item} uxTuru="duzListe" />,
    benimHikayem: ({ item }: Satir<HikayemItem>) => <BenimHikayemItem item={item} />,
  },
  serit: { hikayeler: ({ oge }: SeritKarti<Hikaye>) => <HikayeYatayItem item={oge} /> },
};
