import { useVideoPost } from '../../api/useDosyaPost';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useUyeBilgileriYenile } from '../../state/useUyeBilgileri';
import type { KuyrukVerileri } from './KuyrukIsi';
import { useKuyrukGuncelle } from './useKuyrukGuncelle';

/** Uploads the file of a video post, and says in the queue how it went. */
export function useKuyrukVideoGonder() {
  const videoPost = useVideoPost();
  const kuyrukGuncelle = useKuyrukGuncelle();
  const uyeBilgileriYenile = useUyeBilgileriYenile();
  return useNonReactiveCallback(
    async (veri: KuyrukVerileri['videoGonder'], { kuyrukId }: { kuyrukId?: string } = {}) => {
      const { video, id, saniye = 0, genislik = 0, yukseklik = 0 } = veri;
      const alanlar = { id, saniye, genislik, yukseklik };
      const { _sonuc } = await videoPost('v2/videolar/yukle', video, alanlar);
      if (_sonuc?.video) uyeBilgileriYenile('videoGonder');
      if (kuyrukId) kuyrukGuncelle(kuyrukId, { durum: _sonuc?.video ? 'basarili' : 'hatali' });
    },
  );
}
