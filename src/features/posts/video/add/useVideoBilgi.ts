/*
 * Reads the video that is to be edited and keeps loading, error and result in one state object.
 * The first reading and a retry report their failures, while the quiet reading started through
 * `useOneGelince` replaces the video on success and otherwise changes nothing.
 */
import { useEffect, useState } from 'react';
import { useApiGetObj } from '../../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../../lang/useCeviri';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import type { Sayi } from '../../../../records/degerler';
import { useMesajBilgi } from '../../../../state/message/useMesaj';
import { useOneGelince } from '../../../../state/useOneGelince';
import type { VideoKaydi } from '../videoKaydi';

/**
 * The video may lie inside `_sonuc` or directly in the reply, so both places are typed.
 */
type Cevap = ApiCevabi<{ video?: VideoKaydi | null }> & { video?: VideoKaydi | null };
type Durum = {
  yukleniyor: boolean;
  hataMesaji?: string;
  video?: VideoKaydi;
  /** When the video was asked for. */
  soruldu?: number;
};

/** The video to edit; without an id there is nothing to read. */
export function useVideoBilgi(id: Sayi | undefined) {
  const { bekleyiniz } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiGet = useApiGetObj();
  // Loading starts as true when there is an id, so the page does not show an empty form before the
  // effect has run.
  const [durum, setDurum] = useState<Durum>({ yukleniyor: !!id });

  /** `sessiz`: the writer has pressed nothing. */
  const oku = useNonReactiveCallback(async (sessiz = false) => {
    // Taken before the request, so the time is never later than the state that the reply
    // describes.
    const soruldu = Date.now();
    const cevap = await apiGet<Cevap>({
      url: 'v2/videolar/bilgi',
      data: { id },
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    const video = (cevap._sonuc ?? cevap).video;
    // A failed quiet reading, or one without a title, leaves the shown video and its `soruldu`
    // alone, so the writer's form is not replaced by an error page.
    if (sessiz && (cevap.hata || !video?.baslik)) return;
    // A missing video without a message gives '', which still counts as an error for a caller that
    // compares with `undefined`.
    setDurum(
      cevap.hata || !video
        ? { yukleniyor: false, hataMesaji: cevap.hataMesaji ?? '' }
        : { yukleniyor: false, video, soruldu },
    );
  });
  useEffect(() => {
    if (id) void oku();
  }, [id, oku]);

  // Another phone may have changed it.
  useOneGelince(() => durum.video && oku(true));

  const yenidenDene = () => {
    if (durum.yukleniyor) return mesajBilgi(bekleyiniz);
    // Replacing the whole object also removes the old error, so the page changes from the message
    // to waiting.
    setDurum({ yukleniyor: true });
    void oku();
  };
  return { ...durum, yenidenDene };
}
