import { derlemeBilgileri } from './config/derlemeBilgileri';

/** Stops at a mistake in our own code. */
export function die(mesaj: string, ayrinti?: unknown): never {
  if (derlemeBilgileri.dev) {
    console.log('die', mesaj);
    console.log('errorDetail', ayrinti);
  }
  throw new Error(mesaj);
}
