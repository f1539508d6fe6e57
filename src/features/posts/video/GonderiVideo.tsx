/*
 * Plays the video of a post and connects the player to the rest of the app. Visibility flags from
 * the parent decide about focus and preloading, a double tap goes to the like handling, and sound
 * and watching events are reported as interactions. Watching long enough also marks the post as
 * read. Nothing is drawn when the post has no video.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useLinkKisaVideo } from '../../../links/useLinkKisaVideo';
import type { VideoIzlemeBilgisi } from '../../../media/video/useVideoHamEtkilesim';
import { VideoPlayer } from '../../../media/video/VideoPlayer';
import { useVideoSaniyeCek } from '../../../media/video/videoSaniyeleri';
import type { Gonderi } from '../../../records/gonderi';
import { useOrtaGenislik } from '../../../style/getOrtaGenislik';
import { Kap } from '../../../ui/Kap';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import { GonderiKalp } from '../card/GonderiKalp';
import { useCiftBegen } from '../card/useCiftBegen';
import type { UxTuru } from '../gonderiStyleBul';
import { isaretle } from '../reports/gonderiIsaretleri';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

/**
 * The two visibility flags are optional; a parent that leaves them out gets a video that is
 * neither focused nor preloaded.
 */
type Props = {
  uxTuru: UxTuru;
  ekraniDoldur: boolean;
  gonderi: Gonderi;
  gonderiIslemRef: GonderiIslemRef;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
};

/** Watched this long, in seconds, a post counts as read. */
const OKUNMA_SN = 2;
/**
 * The report carries its numbers as text, and a value that `nu` cannot use is sent as '0' instead
 * of as 'NaN' or 'undefined'.
 */
const tam = (sayi: number) => String(nu(sayi) || 0);
const isaret = (deger: boolean) => (deger ? '1' : '0');

/**
 * The visibility flags are gathered in `gorunurluk` and get their defaults on the next line.
 */
function GonderiVideoHam({ gonderi, uxTuru, ekraniDoldur, gonderiIslemRef, ...gorunurluk }: Props) {
  const { isOnEkran = false, isOnEkranaYakin = false } = gorunurluk;
  const kayit = gonderi.alt?.videolar?.video;
  const genislik = useOrtaGenislik();
  const saniyeCek = useVideoSaniyeCek();
  const kisaVideoLinki = useLinkKisaVideo();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  // `kalpSirasi` is 0 until there is a heart to show; the heart is drawn from 1 upwards.
  const { ciftTiklandi, kalpSirasi } = useCiftBegen(gonderi.id, gonderiIslemRef);

  const izleniyor = useNonReactiveCallback((bilgi: VideoIzlemeBilgisi) => {
    const ekData = {
      videoToplamSn: tam(bilgi.toplamSn),
      videoMevcutSure: tam(bilgi.mevcutSure),
      videoYuzdelik: tam(bilgi.yuzdelik),
      videoToplamIzlenenSn: tam(bilgi.toplamIzlenenSn),
      videoIsIzleniyor: isaret(bilgi.isIzleniyor),
      videoIsSesAcik: isaret(bilgi.isSesAcik),
    };
    etkilesimEkle({ gonderi, turu: 'videoIzleniyor', ekData });
    // The total watched time counts, not the position: 1.9 seconds leave the post unread, 2 mark
    // it. Later reports pass this test too, so `isaretle` is called again with the same post.
    if (bilgi.toplamIzlenenSn >= OKUNMA_SN) isaretle(gonderi, 'okuma');
  });

  // This exit has to stay below the hooks, since React needs the same hooks in the same order on
  // every render.
  if (!kayit?.video) return null;
  // In the vertical view a single tap gets no handler from here, while elsewhere it opens the
  // short video page for this post.
  const dikeyMi = uxTuru === 'dikey';
  return (
    <Kap className={ekraniDoldur ? 'flex-1 w-full' : 'w-full pb-2'}>
      <VideoPlayer
        video={kayit.video}
        poster={kayit.poster}
        videoGenislik={kayit.genislik}
        videoYukseklik={kayit.yukseklik}
        isOdaklandi={isOnEkran}
        isPreload={isOnEkran || isOnEkranaYakin}
        ekraniDoldur={ekraniDoldur}
        baseWidthForce={genislik}
        className={ekraniDoldur ? '' : 'md:rounded-2'}
        videoBaslamaSaniye={saniyeCek(kayit.video)}
        onTekTiklandi={dikeyMi ? undefined : kisaVideoLinki({ gonderi })}
        onCiftTiklandi={ciftTiklandi}
        onSesAcildi={() => etkilesimEkle({ gonderi, turu: 'videoSesAcildi' })}
        onSesKapatildi={() => etkilesimEkle({ gonderi, turu: 'videoSesKapatildi' })}
        onVideoIzleniyor={izleniyor}
      />
      {kalpSirasi > 0 && <GonderiKalp sira={kalpSirasi} />}
    </Kap>
  );
}

/** The video of a post. */
export const GonderiVideo = memo(GonderiVideoHam);
