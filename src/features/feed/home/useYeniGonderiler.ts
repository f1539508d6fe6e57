import { useEffect, useRef, useState } from 'react';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import { useAkisSonId } from '../AkisSonIdProvider';
import { useAkisYeniVarMi } from '../useAkisYeniVarMi';
import { akisStoreView } from './akisStoreView';

const AZ_KAYDIRMA = 3;
const USTTE = 40;

/** Whether the button for new posts shows: at once, then only near the top. */
export function useYeniGonderiler() {
  const [yeniVarMi, setYeniVarMi] = useAkisYeniVarMi();
  const [, setAkisSonId] = useAkisSonId();
  const kaydirma = useRef(0);
  // Scrolling draws nothing again until the button comes or goes. What it told of the last flag says nothing of this one.
  const [son, setSon] = useState({ yeniVarMi, yakinMi: true });
  const yakinMi = son.yeniVarMi !== yeniVarMi || son.yakinMi;
  useEffect(() => {
    kaydirma.current = 0;
    void yeniVarMi;
  }, [yeniVarMi]);

  const onScroll = useNonReactiveCallback((konum: number) => {
    kaydirma.current++;
    const yakinMi = kaydirma.current < AZ_KAYDIRMA || konum < USTTE;
    setSon((eski) =>
      eski.yeniVarMi === yeniVarMi && eski.yakinMi === yakinMi ? eski : { yeniVarMi, yakinMi },
    );
  });
  const onApiSonuclandi = useNonReactiveCallback(
    ({ sonuclar, sayfa }: { sonuclar: ListeCevabi; sayfa: number }) => {
      if (nu(sayfa) === 1 && sonuclar.ilkId) {
        setYeniVarMi(false);
        setAkisSonId(nu(sonuclar.ilkId));
      }
      void akisStoreView({ sayfa });
    },
  );
  return { goster: yeniVarMi && yakinMi, onScroll, onApiSonuclandi };
}
