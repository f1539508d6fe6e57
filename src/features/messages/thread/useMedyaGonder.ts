import type { Sayi } from '../../../api/kayit/degerler';
import type { Mesaj } from '../../../api/kayit/konusma';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { SecilenMedya } from '../../../media/pick/useMediaSelect';
import { useKuyrukEkle } from '../../../media/queue/useKuyrukEkle';
import { useUyeBilgileriRef } from '../../../state/useUyeBilgileri';
import { bosMesaj, rastgeleId } from '../core/bosMesaj';
import { sohbetlereEkle } from '../core/mesajlarSoketi';
import { useSetMesajDegisim } from '../core/useMesajDegisim';

/** Sends photos and videos: each shows at once, and is uploaded whatever the reader does next. */
export function useMedyaGonder(konusmaId: Sayi) {
  const uyeRef = useUyeBilgileriRef();
  const mesajDegisti = useSetMesajDegisim();
  const kuyrugaEkle = useKuyrukEkle();

  return useNonReactiveCallback((secilenler: SecilenMedya[]) => {
    const simdi = Math.floor(Date.now() / 1000);
    for (const { uri, type, width, height, durationSn } of secilenler) {
      const id = String(rastgeleId());
      const videoMu = type === 'videos';
      const olculer = { saniye: durationSn, genislik: width, yukseklik: height };
      const gecici: Mesaj = {
        ...bosMesaj(),
        id,
        eskiId: id,
        konusmaid: konusmaId,
        uye: uyeRef.current,
        turu: videoMu ? 'video' : 'resim',
        isGonderiliyor: true,
        durum: '0',
        tarihsaat: simdi,
        tarihsaatTime: simdi,
        ...(videoMu
          ? { video: { id: '1', video: uri, ...olculer, poster: null, boyut: 0, tip: null } }
          : { resim: uri }),
      };
      mesajDegisti(gecici);
      sohbetlereEkle(gecici);
      if (videoMu) {
        kuyrugaEkle('mesajVideoGonder', { konusmaId, videoUri: uri, id, ...olculer }, false);
      } else kuyrugaEkle('mesajResimGonder', { konusmaId, resimUri: uri, id }, false);
    }
  });
}
