/*
 * Owns the player of one address and does what its props ask. useVideoKomutlari passes on play,
 * pause and mute, while the player's time events lead to a delayed measurement. Each measurement
 * goes into a box that the spinner and the strip follow on their own, and to useVideoHamEtkilesim,
 * which counts and reports. An error is kept until unmounting, so another try needs a new mount.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { createStateBox } from '../../base/createStateBox';
import { consoleLog } from '../../base/log/consoleLog';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useVideoOynatici, VideoGorunumu, videoyuDinle } from '../../device/picture/videoOynatici';
import { useCeviri } from '../../lang/useCeviri';
import { JsonView } from '../../ui/JsonView';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { useGetVideoHeight } from './useGetVideoHeight';
import { useVideoHamEtkilesim, type VideoIzlemeBilgisi } from './useVideoHamEtkilesim';
import { useVideoKomutlari } from './useVideoKomutlari';
import { VideoBekliyor } from './VideoBekliyor';
import { VideoCubugu } from './VideoCubugu';
import type { VideoOlcusu } from './VideoOlcusu';
import { videoDebugView } from './videoSabitleri';

type Props = {
  video: string;
  playing: boolean;
  muted: boolean;
  videoBaslamaSaniye?: number;
  videoGenislik?: unknown;
  videoYukseklik?: unknown;
  ekraniDoldur?: boolean;
  kontrolleriGoster?: boolean;
  baseWidthForce?: number;
  className?: string;
  onVideoIzleniyor?: (bilgi: VideoIzlemeBilgisi) => void;
  /** The file can't be played. */
  onHata?: (video: string) => void;
};

/** The phone tells the time a little before its own values follow, in milliseconds. */
const OLCUM_GECIKMESI = 400;
const bos: VideoOlcusu = { toplamSn: 0, mevcutSn: 0, tamponSn: 0 };
/**
 * NaN and Infinity become 0 like negative numbers, so readers have just one unknown value to check
 * for.
 */
const bilinen = (saniye: number) => (saniye > 0 && Number.isFinite(saniye) ? saniye : 0);

/** The picture of one video, as it is told to play. A new address needs a new one. */
export const VideoPlayerHam = memo((p: Props) => {
  const { video, playing, muted, ekraniDoldur, kontrolleriGoster = false, className = '' } = p;
  const { hata: hataMetni } = useCeviri('ortak').video;
  const oynatici = useVideoOynatici(video, { saniye: p.videoBaslamaSaniye ?? 0, muted, playing });
  // A box, not state: a measurement would otherwise redraw the player itself.
  const [olcu] = useState(() => createStateBox('videoOlcusu', bos));
  const [hata, setHata] = useState<string>();
  // A guess until the first layout; a width of 0 also gives 100.
  const [width, setWidth] = useState(p.baseWidthForce || 100);
  const yukseklikBul = useGetVideoHeight(ekraniDoldur, false, p.videoGenislik, p.videoYukseklik);
  const { olculdu } = useVideoHamEtkilesim({
    isPlaying: playing,
    isMuted: muted,
    onVideoIzleniyor: p.onVideoIzleniyor,
    videoUrl: video,
  });
  const { onOynuyor, tekrarla } = useVideoKomutlari({
    oynatici,
    playing,
    muted,
    hataMi: hata !== undefined,
    kontrolleriGoster,
  });

  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  const olc = useNonReactiveCallback(() => {
    const yeni = {
      toplamSn: bilinen(oynatici.duration),
      mevcutSn: bilinen(oynatici.currentTime),
      tamponSn: bilinen(oynatici.bufferedPosition),
    };
    olcu.set(yeni);
    olculdu(yeni);
  });
  // An event at 1000 is measured at 1400. Another at 1300 would move that to 1700, so events must
  // lie further apart than the delay.
  const onZaman = useNonReactiveCallback(() => {
    clearTimeout(bekleyen.current);
    if (playing) bekleyen.current = setTimeout(olc, OLCUM_GECIKMESI);
  });
  const onDurum = useNonReactiveCallback((durum: string, mesaj = '') => {
    // Any other state may mean that the player has become ready, so the orders are given again.
    if (durum !== 'error') return tekrarla();
    consoleLog('VideoPlayerHam', video, mesaj);
    // The text may be empty, so an error is told by undefined and not by truthiness.
    setHata(mesaj);
    p.onHata?.(video);
  });
  const oynuyor = useNonReactiveCallback(onOynuyor);

  useEffect(() => {
    // The listener can't tell of a failure that came before it, so the state is read once here.
    if (oynatici.status === 'error') onDurum('error');
    return videoyuDinle(oynatici, { onDurum, onOynuyor: oynuyor, onZaman });
  }, [oynatici, onDurum, oynuyor, onZaman]);
  useEffect(() => {
    if (!playing) return;
    // Measures soon after the start without waiting for the first event.
    onZaman();
    // A pause drops the pending measurement.
    return () => clearTimeout(bekleyen.current);
  }, [playing, onZaman]);

  // At width 360 a 1600 x 900 file gets 202.5, if the window leaves room.
  const gorunum = { width, height: yukseklikBul(width) };
  const debug = derlemeBilgileri.beta && (videoDebugView || hata !== undefined);
  return (
    <>
      <Kap
        className={`w-full overflow-hidden flex-center bg-siyah-gunduz ${ekraniDoldur ? 'flex-1' : ''} ${className}`}
        style2={ekraniDoldur ? undefined : { height: gorunum.height }}
        onResize={(olculen) => {
          // A layout without width keeps the last real one.
          if (olculen.width > 0) setWidth(olculen.width);
        }}
      >
        <VideoGorunumu oynatici={oynatici} kontroller={kontrolleriGoster} style={gorunum} />
        {playing && !kontrolleriGoster && <VideoBekliyor olcu={olcu} />}
        {hata !== undefined && (
          <Kap className="absolute left top wh-full flex-center bg-overflow-color-v2">
            <Yazi color="silik-gece">{hataMetni}</Yazi>
          </Kap>
        )}
      </Kap>
      {!kontrolleriGoster && <VideoCubugu olcu={olcu} width={width} />}
      {debug && <JsonView json={{ hata, playing, muted, width, ...olcu.get() }} />}
    </>
  );
});
