/*
 * Prints errors in beta builds only, each value masked by `gizle` first.
 */
import { derlemeBilgileri } from '../config/derlemeBilgileri';
import { gizle } from './gizle';

export function consoleError(...degerler: unknown[]) {
  if (derlemeBilgileri.beta) console.error(...degerler.map((deger) => gizle(deger)));
}
