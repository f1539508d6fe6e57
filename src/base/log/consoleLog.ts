import { derlemeBilgileri } from '../config/derlemeBilgileri';
import { gizle } from './gizle';

/** Beta builds only, like every logger, and without secrets. */
export function consoleLog(...degerler: unknown[]) {
  if (derlemeBilgileri.beta) console.log(...degerler.map((deger) => gizle(deger)));
}
