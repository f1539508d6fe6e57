import { useApiPost } from '../../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import type { Taslak } from '../../../../forms/taslak';
import type { KonuAlanlari } from '../../../../forms/topic/taslakKonusu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkraniBitir } from '../../../../links/page/useEkraniBitir';
import type { SecilenMedya } from '../../../../media/pick/useMediaSelect';
import { useKuyrukEkle } from '../../../../media/queue/useKuyrukEkle';
import { useKuyrukVideoGonder } from '../../../../media/queue/useKuyrukVideoGonder';
import type { ApiCevabi } from '../../../../records/ApiCevabi';
import type { Sayi } from '../../../../records/degerler';
import type { Gonderi } from '../../../../records/gonderi';
import { useMesajBilgi } from '../../../../state/message/useMesaj';
import { useOturumSuruyorMu } from '../../../../state/useOturumSuruyorMu';
import { useGonderiyeGit } from '../../compose/useGonderiyeGit';

export type VideoMetinleri = { baslik: string; aciklama: string } & KonuAlanlari;

type VideoAlanlari = {
  /** Empty for a new video. */
  id: Sayi;
  konuId: Sayi;
  aciklama: string;
  baslik: string;
  yorumAyari: string;
};
type Sonuc = { video?: { id?: Sayi } | null; gonderi?: Gonderi | null };

/** Stores the record of a video, hands its file to the upload queue and shows the post made for it. */
export function useVideoGonder(taslak: Taslak<VideoMetinleri>) {
  const { kuyruk } = useCeviri('ortak');
  const mesajBilgi = useMesajBilgi();
  const apiPost = useApiPost();
  const kuyrukEkle = useKuyrukEkle();
  const videoYukle = useKuyrukVideoGonder();
  const oturumSuruyorMu = useOturumSuruyorMu();
  const gonderiyeGit = useGonderiyeGit();
  const bitir = useEkraniBitir();
  return useNonReactiveCallback(async (alanlar: VideoAlanlari, dosya?: SecilenMedya) => {
    const cevap = await taslak.gonder(() =>
      apiPost<ApiCevabi<Sonuc> & Sonuc>('v2/videolar/ekle', alanlar),
    );
    if (!cevap || cevap.hata) return;

    const { video, gonderi } = cevap._sonuc ?? cevap;
    if (dosya && video?.id) {
      const { uri, width, height, durationSn } = dosya;
      const olculer = { genislik: width, yukseklik: height, saniye: durationSn };
      const veri = { video: uri, id: video.id, gonderiId: gonderi?.id, ...olculer };
      // The queue has gone with its member.
      if (!oturumSuruyorMu()) void videoYukle(veri);
      else {
        kuyrukEkle('videoGonder', veri, true);
        // Until then the post shows without it.
        mesajBilgi(kuyruk.videoGonder.bekliyor);
      }
    }
    // A video without a post leads back to where it was edited.
    if (!gonderi && alanlar.id) bitir();
    else gonderiyeGit(gonderi, !alanlar.id);
  });
}
