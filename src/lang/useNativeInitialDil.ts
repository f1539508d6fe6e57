import { useEffect, useState } from 'react';
import { cerezCek } from '../base/cerez';
import { type Dil, dilCerezParam, isDilSafe } from './diller';
import { getNativeCihazDili } from './getNativeCihazDili';

export async function ilkDiliOku(): Promise<Dil> {
  const secilen = await cerezCek(dilCerezParam);
  return isDilSafe(secilen) ? secilen : getNativeCihazDili();
}

let hazirDil: Dil | undefined;

/** Reads the language while the first view is on its way: the app is then drawn once, not first without it. */
export async function ilkDiliHazirla(): Promise<Dil> {
  hazirDil = await ilkDiliOku();
  return hazirDil;
}

/** The language of this run; empty until the stored choice has been read. */
export function useNativeInitialDil() {
  const [dil, setDil] = useState(hazirDil);
  useEffect(() => {
    // Drawn afresh after an error, the app speaks the language that was chosen since.
    if (hazirDil) hazirDil = undefined;
    else ilkDiliOku().then(setDil);
  }, []);
  return dil;
}
