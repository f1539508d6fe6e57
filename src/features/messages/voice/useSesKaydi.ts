import { useEffect, useRef, useState } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useSesKaydedici } from '../../../device/sound/sesKaydedici';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import { useMedyaMerkezi } from '../../../media/video/useMedyaMerkezi';

const OKUMA_ARASI = 250;
const EN_UZUN = 180;

/** Records from the start, for as long as a voice message may be. Times in seconds. */
export function useSesKaydi() {
  const kaydedici = useSesKaydedici();
  const [saniye, setSaniye] = useState(0);
  const sonSaniye = useRef(0);
  const kayit = useRef<Promise<{ ses: string; saniye: number }>>(undefined);

  const oku = useNonReactiveCallback(() => {
    const durum = kaydedici.durum();
    if (durum.kaydediyorMu) sonSaniye.current = durum.saniye;
    return sonSaniye.current;
  });
  const durdur = useNonReactiveCallback(() => {
    kayit.current ??= (async () => {
      const gecen = oku();
      return { ses: await kaydedici.durdur(), saniye: gecen };
    })();
    return kayit.current;
  });
  // What plays would be heard in the message.
  const { digerleriniDurdur } = useMedyaMerkezi(() => {});
  useEffect(() => {
    digerleriniDurdur();
    void kaydedici.baslat();
    const zamanlayici = setInterval(() => {
      const gecen = oku();
      setSaniye(gecen);
      if (gecen >= EN_UZUN) void durdur();
    }, OKUMA_ARASI);
    return () => clearInterval(zamanlayici);
  }, [kaydedici, oku, durdur, digerleriniDurdur]);
  // Nobody is recorded on another screen; what was said waits here.
  const odakta = useNativeIsFocused();
  useEffect(() => {
    if (!odakta) void durdur();
  }, [odakta, durdur]);
  return { saniye, durdur };
}
