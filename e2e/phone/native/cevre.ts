import type { Nesne } from './Motor';
import type { Saat } from './Saat';

type Islev = (...girdiler: unknown[]) => unknown;

const DUZEYLER = 'log info debug trace warn error group groupEnd groupCollapsed table assert'.split(
  ' ',
);

/** An error of whichever engine, or anything else, as text. */
export function hataYazisi(deger: unknown): string {
  if (typeof deger === 'string') return deger;
  const { stack, message } = (deger ?? {}) as Partial<Error>;
  return stack ?? message ?? JSON.stringify(deger) ?? String(deger);
}

/** What the phones' engine has beside the language: a console, timers, a clock. */
export function cevre(saat: Saat, hata: (mesaj: string) => void): Nesne {
  const konsol = (duzey: string) => {
    if (duzey !== 'error' && duzey !== 'warn') return () => {};
    return (...girdiler: unknown[]) => {
      hata(`console.${duzey}: ${girdiler.map(hataYazisi).join(' ')}`);
    };
  };
  return {
    console: Object.fromEntries(DUZEYLER.map((duzey) => [duzey, konsol(duzey)])),
    setTimeout: (is: Islev, ms: unknown, ...girdiler: unknown[]) =>
      saat.kur(() => is(...girdiler), ms),
    setInterval: (is: Islev, ms: unknown, ...girdiler: unknown[]) =>
      saat.kur(() => is(...girdiler), ms, true),
    clearTimeout: saat.iptal,
    clearInterval: saat.iptal,
    requestAnimationFrame: (is: Islev) => saat.kur(() => is(saat.simdi), 16),
    cancelAnimationFrame: saat.iptal,
    nativePerformanceNow: () => saat.simdi,
    HermesInternal: {
      hasPromise: () => true,
      getRuntimeProperties: () => ({ 'OSS Release Version': 'played' }),
      // Node tells the test of failed promises itself.
      enablePromiseRejectionTracker: () => {},
    },
  };
}
