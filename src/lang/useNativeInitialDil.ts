import { useEffect, useState } from 'react';
import { cerezCek } from '../base/cerez';
import { type Dil, dilCerezParam, isDilSafe } from './diller';
import { getNativeCihazDili } from './getNativeCihazDili';

export async function ilkDiliOku(): Promise<Dil> {
  const secilen = await cerezCek(dilCerezParam);
  return isDilSafe(secilen) ? secilen : getNativeCihazDili();
}

/** The language of this run; empty until the stored choice has been read. */
export function useNativeInitialDil() {
  const [dil, setDil] = useState<Dil>();
  useEffect(() => {
    ilkDiliOku().then(setDil);
  }, []);
  return dil;
}
