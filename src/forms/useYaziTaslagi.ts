import { useEffect, useSyncExternalStore } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { type YaziTaslagi, yaziTaslagi } from './yaziTaslagi';

/** The unsent text of a field, and what changes it. `ilkYazi` fills a field without a draft. */
export function useYaziTaslagi(anahtar: string, ilkYazi = ''): [yazi: string, YaziTaslagi] {
  const taslak = yaziTaslagi(anahtar);
  const yazi = useSyncExternalStore(taslak.dinle, taslak.oku);
  const basla = useNonReactiveCallback((acilan: YaziTaslagi) => acilan.basla(ilkYazi));
  useEffect(() => basla(taslak), [basla, taslak]);
  return [yazi, taslak];
}
