import { derlemeBilgileri } from '../config/derlemeBilgileri';
import { gizle } from './gizle';

/** A logger with a name, for development builds. */
export const genDebugFunc =
  (ad: string, acikMi: boolean) =>
  (...degerler: unknown[]) => {
    if (derlemeBilgileri.dev && acikMi) console.log(ad, ...degerler.map((deger) => gizle(deger)));
  };
