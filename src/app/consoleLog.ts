import { derlemeBilgileri } from './derlemeBilgileri';

/** Beta builds only, like every logger. */
export function consoleLog(...degerler: unknown[]) {
  if (derlemeBilgileri.beta) console.log(...degerler);
}
