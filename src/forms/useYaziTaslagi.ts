import { useEffect, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { oturumKoduBox } from '../state/sessionManager';
import { useUyeDurum, useZiyaretciMi } from '../state/useUyeBilgileri';
import { type YaziTaslagi, yaziTaslagi } from './yaziTaslagi';

// Of a member whom the service had not named yet. What nobody has taken along by the end of the sign-in is no one else's.
const sahipsizler = new Set<YaziTaslagi>();
oturumKoduBox.subscribe(() => {
  for (const taslak of sahipsizler) taslak.bosalt();
  sahipsizler.clear();
});

/** The unsent text of a field, and what changes it. `ilkYazi` fills a field without a draft. */
export function useYaziTaslagi(anahtar: string, ilkYazi = ''): [yazi: string, YaziTaslagi] {
  const taslak = yaziTaslagi(anahtar);
  const yazi = useSyncExternalStore(taslak.dinle, taslak.oku);
  const basla = useNonReactiveCallback((acilan: YaziTaslagi) => acilan.basla(ilkYazi));
  useEffect(() => basla(taslak), [basla, taslak]);

  // The key names the member: what is typed before the service has said who that is moves on with it.
  const uyeVarMi = useUyeDurum();
  const ziyaretciMi = useZiyaretciMi();
  const sahipsiz = useRef<YaziTaslagi>(undefined);
  useLayoutEffect(() => {
    const eski = sahipsiz.current;
    sahipsiz.current = uyeVarMi ? undefined : taslak;
    if (!uyeVarMi && !ziyaretciMi) sahipsizler.add(taslak);
    if (uyeVarMi && eski && eski !== taslak) taslak.ekle(eski.bosalt());
  }, [uyeVarMi, ziyaretciMi, taslak]);
  return [yazi, taslak];
}
