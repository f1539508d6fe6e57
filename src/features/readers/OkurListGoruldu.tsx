import { useEffect, useRef } from 'react';
import { useIstekPost } from '../../api/useIstekPost';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useLogV2 } from '../../base/log/useLogV2';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { Okur } from '../../records/okur';
import { useUyeDurum } from '../../state/useUyeBilgileri';

const BEKLEME = 3000;

/** Tells the service that the reader was on screen for a while. */
export function OkurListGoruldu({ uye }: { uye: Partial<Okur> }) {
  const uyeDurum = useUyeDurum();
  const istekPost = useIstekPost();
  const { log } = useLogV2(`OkurListDike2y-${uye.adi}`);
  const gonderildiMi = useRef(false);
  const { id, adi } = uye;

  const gonder = useNonReactiveCallback(() => {
    gonderildiMi.current = true;
    log('settimeiçinde işlem yapıldı');
    istekPost(
      'v2/uyeler/diger/okurGordum',
      { id },
      {
        params: derlemeBilgileri.beta ? { _dAdi: adi } : undefined,
        noMesaj: true,
        noHataMesaji: true,
      },
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another reader starts the wait again
  useEffect(() => {
    if (gonderildiMi.current || !id || !uyeDurum) return log('clear yapıldı');
    const zamanlayici = setTimeout(gonder, BEKLEME);
    return () => clearTimeout(zamanlayici);
  }, [id, adi, uyeDurum, gonder, log]);
  return null;
}
