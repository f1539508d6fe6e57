/*
 * Passes its arguments on to console.error in beta builds and drops them in others.
 */
import { derlemeBilgileri } from './derlemeBilgileri';

export function consoleError(...degerler: unknown[]) {
  if (derlemeBilgileri.beta) console.error(...degerler);
}
