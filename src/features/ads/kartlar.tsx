/*
 * Gives the lists their ad views: one as a conversation row, one below a row, fed with that row's
 * record.
 */
import type { Kartlar } from '../../lists/kartlar';
import { DisReklam } from './DisReklam';
import { KonusmaReklamItem } from './KonusmaReklamItem';

export const reklamKartlari: Kartlar = {
  satir: { nativeKonusmaReklam: ({ index }) => <KonusmaReklamItem key={index} /> },
  satirAlti: { reklam: (satir) => <DisReklam veri={satir} nativeHidden={false} /> },
};
