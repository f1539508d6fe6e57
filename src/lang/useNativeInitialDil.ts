import { useEffect, useState } from 'react';
import { cerezCek } from '../app/cerez';
import { type Dil, dilCerezParam, isDilSafe } from './diller';
import { getNativeCihazDili } from './getNativeCihazDili';

/** The language of this run; empty until the stored choice has been read. */
export function useNativeInitialDil() {
  const [dil, setDil] = useState<Dil>();
  useEffect(() => {
    cerezCek(dilCerezParam).then((secilen) =>
      setDil(isDilSafe(secilen) ? secilen : getNativeCihazDili()),
    );
  }, []);
  return dil;
}
