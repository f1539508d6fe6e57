/*
 * Sends the files of messages, each kind to its own path, and passes the promise of the answer to
 * useMesajYerlestir, which replaces the temporary message. Photos and videos wait in one line per
 * conversation through medyaSirasi; a voice message is posted at once and may overtake them.
 */
import { useResimPostV2, useSesPost, useVideoPost } from '../../api/useDosyaPost';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { KuyrukVerileri } from './KuyrukIsi';
import { medyaSirasi } from './medyaSirasi';
import { useMesajYerlestir } from './useMesajYerlestir';

export function useKuyrukMesajSesGonder() {
  const sesPost = useSesPost();
  const yerlestir = useMesajYerlestir();
  return useNonReactiveCallback(
    ({ id, ses, konusmaId, saniye = 0 }: KuyrukVerileri['mesajSesGonder']) =>
      void yerlestir(id, sesPost('v2/mesajlar/sesGonder', ses, { konusmaId, saniye })),
  );
}

export function useKuyrukMesajVideoGonder() {
  const videoPost = useVideoPost();
  const yerlestir = useMesajYerlestir();
  return useNonReactiveCallback((veri: KuyrukVerileri['mesajVideoGonder']) => {
    const { id, videoUri, konusmaId, saniye = 0, genislik = 0, yukseklik = 0 } = veri;
    const alanlar = { konusmaId, saniye, genislik, yukseklik };
    // A function and not a started upload, because medyaSirasi decides when it begins. The file's
    // address goes along too, since its size sets how long the next one waits.
    const gonder = () => videoPost('v2/mesajlar/videoGonder', videoUri, alanlar);
    void yerlestir(id, medyaSirasi(konusmaId, videoUri, gonder));
  });
}

export function useKuyukMesajResimGonder() {
  const resimPost = useResimPostV2();
  const yerlestir = useMesajYerlestir();
  return useNonReactiveCallback(
    ({ id, resimUri, konusmaId }: KuyrukVerileri['mesajResimGonder']) => {
      const gonder = () => resimPost('v2/mesajlar/resimGonder', resimUri, { konusmaId });
      void yerlestir(id, medyaSirasi(konusmaId, resimUri, gonder));
    },
  );
}
