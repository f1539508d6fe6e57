import { useEffect, useState } from 'react';
import { hazirTema, ilkTemaAyariniOku, temayiCoz } from './tema';

/** The first theme; empty until the stored setting has been read. */
export function useNativeInitialTema() {
  const [tema, setTema] = useState(hazirTema);
  useEffect(() => {
    ilkTemaAyariniOku().then((ayar) => setTema(temayiCoz(ayar)));
  }, []);
  return tema;
}
