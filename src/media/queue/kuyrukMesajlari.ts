import { useResimPostV2, useSesPost, useVideoPost } from '../../api/useDosyaPost';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { KuyrukVerileri } from './KuyrukIsi';
import { useMesajYerlestir } from './useMesajYerlestir';
import type { Sirayla } from './useSirayla';

export function useKuyrukMesajSesGonder() {
  const sesPost = useSesPost();
  const yerlestir = useMesajYerlestir();
  return useNonReactiveCallback(
    ({ id, ses, konusmaId, saniye = 0 }: KuyrukVerileri['mesajSesGonder']) =>
      void yerlestir(id, sesPost('v2/mesajlar/sesGonder', ses, { konusmaId, saniye })),
  );
}

export function useKuyrukMesajVideoGonder(sirayla: Sirayla) {
  const videoPost = useVideoPost();
  const yerlestir = useMesajYerlestir();
  return useNonReactiveCallback((veri: KuyrukVerileri['mesajVideoGonder']) => {
    const { id, videoUri, konusmaId, saniye = 0, genislik = 0, yukseklik = 0 } = veri;
    const alanlar = { konusmaId, saniye, genislik, yukseklik };
    const gonder = () => videoPost('v2/mesajlar/videoGonder', videoUri, alanlar);
    void yerlestir(id, sirayla(konusmaId, gonder));
  });
}

export function useKuyukMesajResimGonder(sirayla: Sirayla) {
  const resimPost = useResimPostV2();
  const yerlestir = useMesajYerlestir();
  return useNonReactiveCallback(
    ({ id, resimUri, konusmaId }: KuyrukVerileri['mesajResimGonder']) => {
      const gonder = () => resimPost('v2/mesajlar/resimGonder', resimUri, { konusmaId });
      void yerlestir(id, sirayla(konusmaId, gonder));
    },
  );
}
