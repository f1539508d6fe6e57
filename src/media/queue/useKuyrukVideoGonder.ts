/*
 * Sends a post's video and keeps track of it outside the queue as well. The video goes on the
 * member's stored list before the upload, and this code takes it off only when the answer holds a
 * video. After a failure, or if the app ends midway, useYarimVideolar can thus offer it again.
 */
import { useVideoPost } from '../../api/useDosyaPost';
import { useProfilimiYenile } from '../../api/useProfilimiYenile';
import { useSetGonderiDegisim } from '../../api/useSetGonderiDegisim';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useUyeBilgileriYenile, useUyeId } from '../../state/useUyeBilgileri';
import { zamanSimdiUnix } from '../../ui/time/zamanSimdiUnix';
import type { KuyrukVerileri } from './KuyrukIsi';
import { useKuyrukGuncelle } from './useKuyrukGuncelle';
import { yarimVideoYaz, yuklenenVideolar } from './yarimVideolar';

/** Uploads the file of a video post, and says in the queue how it went. */
export function useKuyrukVideoGonder() {
  const videoPost = useVideoPost();
  const kuyrukGuncelle = useKuyrukGuncelle();
  const uyeId = useUyeId();
  const uyeBilgileriYenile = useUyeBilgileriYenile();
  const gonderiYayinla = useSetGonderiDegisim();
  const profilimiYenile = useProfilimiYenile();
  return useNonReactiveCallback(
    async (veri: KuyrukVerileri['videoGonder'], { kuyrukId }: { kuyrukId?: string } = {}) => {
      const { video, id, gonderiId, saniye = 0, genislik = 0, yukseklik = 0 } = veri;
      const alanlar = { id, saniye, genislik, yukseklik };
      // While the id is in this set, useYarimVideolar passes the video over; otherwise it could
      // offer as failed a file that is still on its way.
      yuklenenVideolar.add(id);
      // Without a queue its member has gone.
      if (kuyrukId) void yarimVideoYaz(uyeId, id, veri);
      const { _sonuc } = await videoPost('v2/videolar/yukle', video, alanlar);
      yuklenenVideolar.delete(id);
      if (_sonuc?.video) {
        void yarimVideoYaz(uyeId, id);
        uyeBilgileriYenile('videoGonder');
        // The open page of the post reads it again.
        if (gonderiId) {
          gonderiYayinla({ id: gonderiId, gonderiDetayYenile: zamanSimdiUnix() });
          profilimiYenile();
        }
      }
      // A call without `kuyrukId` has no job to mark.
      if (kuyrukId) kuyrukGuncelle(kuyrukId, { durum: _sonuc?.video ? 'basarili' : 'hatali' });
    },
  );
}
