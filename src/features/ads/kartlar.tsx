import type { Kartlar } from '../../lists/kartlar';
import { DisReklam } from './DisReklam';

export const reklamKartlari: Kartlar = {
  satirAlti: { reklam: (satir) => <DisReklam veri={satir} nativeHidden={false} /> },
};
