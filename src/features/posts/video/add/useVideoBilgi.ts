import { useEffect, useState } from 'react';
import { useApiGet } from '../../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../../lang/useCeviri';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import type { Sayi } from '../../../../records/degerler';
import { useMesajBilgi } from '../../../../state/message/useMesaj';
import type { VideoKaydi } from '../videoKaydi';

type Cevap = ApiCevabi<{ video?: VideoKaydi | null }> & { video?: VideoKaydi | null };
type Durum = { yukleniyor: boolean; hataMesaji?: string; video?: VideoKaydi };

/** The video to edit; without an id there is nothing to read. */
export function useVideoBilgi(id: Sayi | undefined) {
  const { bekleyiniz } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGet();
  const [durum, setDurum] = useState<Durum>({ yukleniyor: !!id });

  const oku = useNonReactiveCallback(async () => {
    const cevap = await apiGet<Cevap>('v2/videolar/bilgi', { id });
    const video = (cevap._sonuc ?? cevap).video;
    setDurum(
      cevap.hata || !video
        ? { yukleniyor: false, hataMesaji: cevap.hataMesaji ?? '' }
        : { yukleniyor: false, video },
    );
  });
  useEffect(() => {
    if (id) void oku();
  }, [id, oku]);

  const yenidenDene = () => {
    if (durum.yukleniyor) return mesajBilgi(bekleyiniz);
    setDurum({ yukleniyor: true });
    void oku();
  };
  return { ...durum, yenidenDene };
}
