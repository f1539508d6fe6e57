/*
 * Goes through the chosen items in order; each gets a temporary message in the thread and a job in
 * the upload queue. Everything but `videos` is sent as a picture.
 */
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { SecilenMedya } from '../../../media/pick/useMediaSelect';
import { useKuyrukEkle } from '../../../media/queue/useKuyrukEkle';
import type { Sayi } from '../../../records/degerler';
import { useGeciciMesajGoster } from '../core/useGeciciMesajGoster';

/** Sends photos and videos: each shows at once, and is uploaded whatever the reader does next. */
export function useMedyaGonder(konusmaId: Sayi) {
  const goster = useGeciciMesajGoster(konusmaId);
  const kuyrugaEkle = useKuyrukEkle();

  return useNonReactiveCallback((secilenler: SecilenMedya[]) => {
    for (const { uri, type, width, height, durationSn } of secilenler) {
      if (type === 'videos') {
        const olculer = { saniye: durationSn, genislik: width, yukseklik: height };
        // The local file stands in as the video's address, so the row can be shown before anything
        // is uploaded.
        const video = { id: '1', video: uri, ...olculer, poster: null, boyut: 0, tip: null };
        // The row has to come first: the id it returns goes along with the job, which ties the
        // upload to this temporary message.
        const id = goster({ turu: 'video', video });
        kuyrugaEkle('mesajVideoGonder', { konusmaId, videoUri: uri, id, ...olculer }, false);
      } else {
        const id = goster({ turu: 'resim', resim: uri });
        kuyrugaEkle('mesajResimGonder', { konusmaId, resimUri: uri, id }, false);
      }
    }
  });
}
