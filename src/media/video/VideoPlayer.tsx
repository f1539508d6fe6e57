/*
 * Turns focus, the app-wide sound setting and presses into two states, playing and muted, which
 * VideoPlayerHam carries out. A video in focus starts by itself and makes its claim through
 * useMedyaMerkezi; a claim by another mutes and pauses this one. Presses change the same states,
 * and the sound switch also writes to the store, where the other players read it. A file that
 * fails is reported through onHata and gets a retry button; retrying mounts a new VideoPlayerHam
 * under a new key.
 */
import { memo, useEffect, useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useSetVideoIsSesAcik, useVideoIsSesAcik } from '../../state/videoSesi';
import { type BasmaEylemi, basmaIslevi } from '../../ui/basmaEylemi';
import { Dugme } from '../../ui/Dugme';
import { GradientOverlay } from '../../ui/GradientOverlay';
import { IkonMtPlayDolu, IkonSesli, IkonSessiz } from '../../ui/icon/ikonlar';
import { JsonView } from '../../ui/JsonView';
import { Kap } from '../../ui/Kap';
import { useCiftPress } from '../../ui/useCiftPress';
import { Yazi } from '../../ui/Yazi';
import { useMedyaMerkezi } from './useMedyaMerkezi';
import { useVideoEkranOdagi } from './useVideoEkranOdagi';
import type { VideoIzlemeBilgisi } from './useVideoHamEtkilesim';
import { VideoPlayerHam } from './VideoPlayerHam';
import { videoDebugView } from './videoSabitleri';

export type VideoPlayerProps = {
  video: string;
  /** Only the web site draws it. */
  poster?: string | null;
  /** It should play now. */
  isOdaklandi?: boolean;
  isPreload?: boolean;
  /** With sound whenever it plays. */
  isForceSesAcik?: boolean;
  /**
   * The phone's own buttons take over: the play icon, press area, sound button and progress strip
   * are left out.
   */
  kontrolleriGoster?: boolean;
  ekraniDoldur?: boolean;
  /** Points, until the player has been measured. */
  baseWidthForce?: number;
  className?: string;
  videoBaslamaSaniye?: number;
  /** Pixels. */
  videoGenislik?: unknown;
  /**
   * Without both sizes above zero the height falls back to an upright 16:9 shape within the
   * window's limit.
   */
  videoYukseklik?: unknown;
  /** A tap while it plays, in place of the sound. */
  onTekTiklandi?: BasmaEylemi;
  /**
   * Reached only while the video plays and onTekTiklandi is not given.
   */
  onCiftTiklandi?: () => void;
  /**
   * Called by the sound switch alone, not when focus or a first press brings the sound.
   */
  onSesAcildi?: () => void;
  onSesKapatildi?: () => void;
  onVideoIzleniyor?: (bilgi: VideoIzlemeBilgisi) => void;
};

const CIFT_DOKUNUS_SURESI = 300;

/** Every video of the app: it plays while it is looked at, and one at a time with sound. */
export const VideoPlayer = memo((p: VideoPlayerProps) => {
  const { isForceSesAcik = false, kontrolleriGoster = false, ekraniDoldur = false } = p;
  const ek = useEkMetin();
  const { yenidenDene: yenidenDeneYazisi } = useCeviri('ortak');
  const [playing, setPlaying] = useState(false);
  const [muted, setMuted] = useState(!isForceSesAcik);
  const [bozukVideo, setBozukVideo] = useState<string>();
  const [deneme, setDeneme] = useState(0);
  // The address is kept, not a flag, so a new video is not taken for broken.
  const bozukMu = bozukVideo === p.video;
  const ekranOdakta = useVideoEkranOdagi();
  const isOdaklandi = !!p.isOdaklandi && ekranOdakta;
  const sesAcik = useVideoIsSesAcik();
  const [sesiAc, sesiKapat] = useSetVideoIsSesAcik();
  // Its effect comes first: another video's claim must not stop this one after it has begun.
  const { digerleriniDurdur } = useMedyaMerkezi(() => {
    setMuted(true);
    setPlaying(false);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen that is left also stops what a tap has started
  useEffect(() => {
    // With the app-wide sound on or isForceSesAcik set, a video in focus starts unmuted; otherwise
    // it starts muted. Losing focus both pauses and mutes. The claim is made even when muted, so
    // the video before it stops.
    setPlaying(isOdaklandi);
    setMuted(!(isOdaklandi && (sesAcik || isForceSesAcik)));
    if (isOdaklandi) digerleriniDurdur();
  }, [isOdaklandi, ekranOdakta, sesAcik, isForceSesAcik, digerleriniDurdur]);
  useEffect(() => {
    // Covers what focus doesn't: a video started by a press, or one whose sound is switched on
    // later.
    if (playing && !muted) digerleriniDurdur();
  }, [playing, muted, digerleriniDurdur]);

  const yenidenDene = useNonReactiveCallback(() => {
    // The focus effect calls this for working videos too; those must not be mounted anew.
    if (!bozukMu) return;
    setBozukVideo(undefined);
    // Part of the key below, so the failed player is thrown away with its error.
    setDeneme(deneme + 1);
  });
  // The line may be back when the reader is.
  useEffect(() => {
    if (isOdaklandi) yenidenDene();
  }, [isOdaklandi, yenidenDene]);

  const sesDegistir = useNonReactiveCallback(() => {
    if (!playing) setPlaying(true);
    setMuted(!muted);
    // Still the value from before the press: true here means that the sound has just been turned
    // on.
    if (muted) {
      sesiAc();
      p.onSesAcildi?.();
    } else {
      sesiKapat();
      p.onSesKapatildi?.();
    }
  });
  const ciftBasildi = useCiftPress({
    timeOut: CIFT_DOKUNUS_SURESI,
    onTekTiklandi: sesDegistir,
    onCiftTiklandi: p.onCiftTiklandi,
  });

  const sesYazisi = ek(muted ? 'sesiAc' : 'sesiKapat');
  const oynarkenYazi = p.onTekTiklandi ? ek('baglantiGonderi') : sesYazisi;
  // Follows the same order of cases as the press handler below, so the title matches what a press
  // does.
  const basincaNeOlur = playing ? oynarkenYazi : ek('oynat');

  // The strip that shows how far the video has come stays free.
  const ustu = `absolute left right top ${kontrolleriGoster ? 'bottom' : 'bottom-1'}`;
  return (
    <Kap className={ekraniDoldur ? 'flex-1 w-full' : 'w-full'}>
      <VideoPlayerHam
        key={`${deneme} ${p.video}`}
        video={p.video}
        playing={playing}
        muted={muted}
        videoBaslamaSaniye={p.videoBaslamaSaniye}
        videoGenislik={p.videoGenislik}
        videoYukseklik={p.videoYukseklik}
        ekraniDoldur={ekraniDoldur}
        kontrolleriGoster={kontrolleriGoster}
        baseWidthForce={p.baseWidthForce}
        className={p.className}
        onVideoIzleniyor={p.onVideoIzleniyor}
        onHata={setBozukVideo}
      />
      <GradientOverlay className={`${ustu} pointer-events-none`} bottom={35} right={35} />
      {bozukMu && (
        <Dugme className={`${ustu} flex-center pt-16`} onPress={yenidenDene}>
          <Yazi fb color="beyaz-gunduz">
            {yenidenDeneYazisi}
          </Yazi>
        </Dugme>
      )}
      {!kontrolleriGoster && !bozukMu && (
        <>
          {!playing && (
            <Kap className={`${ustu} flex-center`}>
              <Kap className="wh-16 rounded-full flex-center bg-overflow-color-v2">
                <IkonMtPlayDolu fontSize={40} color="beyaz-gunduz" />
              </Kap>
            </Kap>
          )}
          <Dugme
            className={ustu}
            noButtonRole
            accessTitle={basincaNeOlur}
            onPress={(olay) => {
              if (!playing) {
                // The first press gives sound to this video only; the app-wide setting stays as it
                // was.
                setPlaying(true);
                setMuted(false);
              } else if (p.onTekTiklandi) basmaIslevi(p.onTekTiklandi)?.(olay);
              else ciftBasildi();
            }}
          />
          {playing && !(ekraniDoldur && !muted) && (
            <Kap className={`absolute right ${ekraniDoldur ? 'top pt-safe' : 'bottom-1'}`}>
              <Dugme
                className={`wh-14 rounded-full flex-center active:opacity-50 ${ekraniDoldur ? 'mt-4' : ''}`}
                onPress={sesDegistir}
                accessTitle={sesYazisi}
              >
                {muted ? (
                  <IkonSessiz fontSize={20} color="beyaz-gunduz" />
                ) : (
                  <IkonSesli fontSize={20} color="beyaz-gunduz" />
                )}
              </Dugme>
            </Kap>
          )}
        </>
      )}
      {derlemeBilgileri.beta && videoDebugView && (
        <JsonView json={{ playing, muted, isOdaklandi, video: p.video, className: p.className }} />
      )}
    </Kap>
  );
});
