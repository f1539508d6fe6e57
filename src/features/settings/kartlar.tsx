/*
 * Maps the settings row name geriBildirimButonu to the component that draws it.
 */
import type { Kartlar } from '../../lists/kartlar';
import { GeriBildirimButon } from './help/GeriBildirimButon';

export const ayarKartlari: Kartlar = {
  satir: {
    geriBildirimButonu: ({ item, isOnEkran }) => (
      <GeriBildirimButon item={item} isOnEkran={isOnEkran} />
    ),
  },
};
