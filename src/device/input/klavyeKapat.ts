/*
 * Closes the keyboard. The two names serve only the log, which is written when both dev and beta
 * are set.
 */
import { Keyboard } from 'react-native';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';

export function klavyeKapat(kaynak: string, kaynak2?: string) {
  if (derlemeBilgileri.dev && derlemeBilgileri.beta) console.log('KlavyeKapa2t', kaynak, kaynak2);
  Keyboard.dismiss();
}
