import { useEffect, useRef } from 'react';
import { useIstekPost } from '../../api/useIstekPost';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useLogV2 } from '../../base/log/useLogV2';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { EkranIzle } from '../../lists/listeTurleri';
import type { Okur } from '../../records/okur';
import { useUyeDurum } from '../../state/useUyeBilgileri';

const BEKLEME = 3000;

const hepEkranda: EkranIzle = (degisti) => {
  degisti(true);
  return () => {};
};

type Props = {
  uye: Partial<Okur>;
  /** In a list; elsewhere this is drawn only while the reader is on screen. */
  ekranIzle?: EkranIzle;
};

/** Tells the service that the reader was on screen for a while. */
export function OkurListGoruldu({ uye, ekranIzle = hepEkranda }: Props) {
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
    if (!id || !uyeDurum) return log('clear yapıldı');
    let zamanlayici: ReturnType<typeof setTimeout>;
    const birak = ekranIzle((ekranda) => {
      clearTimeout(zamanlayici);
      // Each stay counts once.
      if (!ekranda) gonderildiMi.current = false;
      else if (!gonderildiMi.current) zamanlayici = setTimeout(gonder, BEKLEME);
    });
    return () => {
      birak();
      clearTimeout(zamanlayici);
    };
  }, [id, adi, uyeDurum, ekranIzle, gonder, log]);
  return null;
}
