import { useEffect } from 'react';
import { useApiGetObj } from '../../api/useApiGet';
import { useGetDataDegisimler } from '../../api/useGetDataDegisimler';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { dosyaBoyu } from '../../device/system/dosyaBoyu';
import type { ApiCevabi } from '../../records/ApiCevabi';
import { useUyeId } from '../../state/useUyeBilgileri';
import { useKuyruk } from './KuyrukProvider';
import { useKuyrukEkle } from './useKuyrukEkle';
import { useKuyrukSil } from './useKuyrukGuncelle';
import { yarimVideolar, yarimVideoYaz, yuklenenVideolar } from './yarimVideolar';

type Sonuc = { video?: { video?: { video?: string } | null } | null };

/** Shows as failed what did not arrive before the app ended, as far as the phone still has it: a press sends it again. */
export function useYarimVideolar() {
  const uyeId = useUyeId();
  const kuyrukEkle = useKuyrukEkle();
  const apiGet = useApiGetObj();
  const sun = useNonReactiveCallback(async () => {
    for (const video of await yarimVideolar(uyeId)) {
      if (yuklenenVideolar.has(video.id)) continue;
      const cevap = await apiGet<ApiCevabi<Sonuc> & Sonuc>({
        url: 'v2/videolar/bilgi',
        data: { id: video.id },
        noMesaj: true,
        noGirisPopup: true,
      });
      const geldiMi = !!(cevap._sonuc ?? cevap).video?.video?.video;
      if (geldiMi || !(await dosyaBoyu(video.video))) void yarimVideoYaz(uyeId, video.id);
      // A video that the service refuses to tell of may be deleted.
      else if (!cevap.hata || cevap.cevapsiz) kuyrukEkle('videoGonder', video, true, 'hatali');
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each member has a list
  useEffect(() => void sun(), [sun, uyeId]);

  const kuyruk = useKuyruk();
  const kuyruktanSil = useKuyrukSil();
  // With its post the video has gone too.
  useGetDataDegisimler(([tur, silinen]) => {
    for (const { id, islem, veri } of tur === 'gonderi' ? kuyruk : []) {
      if (islem !== 'videoGonder' || String(veri.gonderiId) !== String(silinen)) continue;
      kuyruktanSil(id);
      void yarimVideoYaz(uyeId, veri.id);
    }
  });
}
