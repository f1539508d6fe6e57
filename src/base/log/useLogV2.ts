/*
 * Builds one logger and marked variants of it, kept in state so that a view gets the same
 * functions at every drawing; later changes of the arguments are ignored.
 */
import { useState } from 'react';
import { logYap } from './useLog';

function loglar(etiket: string, acik: boolean) {
  const log = logYap(etiket, acik);
  return {
    log,
    hata: (...degerler: unknown[]) => log('❌❌', ...degerler),
    bilgi: (...degerler: unknown[]) => log('ℹ️', ...degerler),
    basarili: (...degerler: unknown[]) => log('✅', ...degerler),
    // The word must come first: logYap looks for it there, prints even when `acik` is false, and
    // drops it.
    force: (...degerler: unknown[]) => log('_force', '⛑️', ...degerler),
  };
}

export const useLogV2 = (etiket: string, acik = true) => useState(() => loglar(etiket, acik))[0];
