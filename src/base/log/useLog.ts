import { useState } from 'react';
import { derlemeBilgileri } from '../config/derlemeBilgileri';
import { consoleLog } from './consoleLog';
import { logEtiketi, logZamani } from './logEtiketi';

export type Log = (...degerler: unknown[]) => void;

const sessiz: Log = () => {};

export function logYap(etiket: string, acik: boolean): Log {
  if (!derlemeBilgileri.beta) return sessiz;
  const baslik = logEtiketi(etiket);
  return (...degerler) => {
    const zorlaMi = degerler[0] === '_force';
    if (acik || zorlaMi) {
      consoleLog(`[${logZamani()}]`, baslik, ...(zorlaMi ? degerler.slice(1) : degerler));
    }
  };
}

/** A logger for a view; "_force" as the first value prints that one call always. */
export const useLog = (etiket: string, acik = true): Log => useState(() => logYap(etiket, acik))[0];
