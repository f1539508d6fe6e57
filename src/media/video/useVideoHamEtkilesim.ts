import { useEffect, useRef, useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { VideoOlcusu } from './VideoOlcusu';
import { videoOnIzleniyorTetiklenmeSn, videoToplamIzlenmeTetiklemeSn } from './videoSabitleri';
import { useVideoSaniyeKaydet } from './videoSaniyeleri';

/** Seconds, but for the share watched. */
export type VideoIzlemeBilgisi = {
  toplamIzlenenSn: number;
  toplamSn: number;
  yuzdelik: number;
  mevcutSure: number;
  /** False in the report of a pause. */
  isIzleniyor: boolean;
  /** It had sound at some moment. */
  isSesAcik: boolean;
};

type Istek = {
  isPlaying: boolean;
  isMuted: boolean;
  onVideoIzleniyor?: (bilgi: VideoIzlemeBilgisi) => void;
  videoUrl: string;
};

const SANIYEDE_ADIM = Math.round(1 / videoToplamIzlenmeTetiklemeSn);

/** Counts how long a video is watched, tells its owner, and keeps where it was left. Nothing is redrawn for it. */
export function useVideoHamEtkilesim({ isPlaying, isMuted, onVideoIzleniyor, videoUrl }: Istek) {
  const saniyeKaydet = useVideoSaniyeKaydet();
  const son = useRef({ toplamSn: 0, mevcutSn: 0 });
  // Whole steps: adding up fractions loses a second in twenty.
  const adimlar = useRef(0);
  const sesAcildi = useRef(!isMuted);
  const [hazir, setHazir] = useState(false);
  const hazirOldu = useRef(false);

  const bildir = useNonReactiveCallback((isIzleniyor: boolean) => {
    const { toplamSn, mevcutSn } = son.current;
    if (!toplamSn || !mevcutSn) return;
    onVideoIzleniyor?.({
      toplamIzlenenSn: adimlar.current / SANIYEDE_ADIM,
      toplamSn,
      yuzdelik: (mevcutSn / toplamSn) * 100,
      mevcutSure: mevcutSn,
      isIzleniyor,
      isSesAcik: sesAcildi.current,
    });
  });

  useEffect(() => {
    if (!isMuted) sesAcildi.current = true;
  }, [isMuted]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: counting begins once the video has been measured
  useEffect(() => {
    if (!isPlaying || !hazirOldu.current) return;
    const adim = () => {
      adimlar.current++;
    };
    const zamanlayici = setInterval(adim, videoToplamIzlenmeTetiklemeSn * 1000);
    return () => clearInterval(zamanlayici);
  }, [isPlaying, hazir]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a video that has just been measured is reported anew
  useEffect(() => {
    if (!isPlaying) return bildir(false);
    const zamanlayici = setInterval(() => bildir(true), videoOnIzleniyorTetiklenmeSn * 1000);
    return () => clearInterval(zamanlayici);
  }, [isPlaying, hazir, bildir]);

  const olculdu = useNonReactiveCallback(({ toplamSn, mevcutSn }: VideoOlcusu) => {
    const degistiMi = mevcutSn !== son.current.mevcutSn;
    son.current = { toplamSn, mevcutSn };
    const simdiHazir = toplamSn > 0 && mevcutSn > 0;
    hazirOldu.current ||= simdiHazir;
    setHazir(simdiHazir);
    if (simdiHazir && degistiMi) saniyeKaydet(videoUrl, mevcutSn);
  });
  return { olculdu };
}
