/*
 * Puts expo-video behind the app's own player type: a hook makes the player, a function listens to
 * it and a component shows it.
 */
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import type { VideoGorunumu as Gorunum, UseVideoOynatici, VideoyuDinle } from './videoOynaticiTuru';

export const useVideoOynatici: UseVideoOynatici = (video, { saniye, muted, playing }) =>
  useVideoPlayer(video, (oynatici) => {
    // This setup runs when the player is made, so the start values apply once and are not followed
    // afterwards. Playing comes last, with position and sound already set.
    oynatici.loop = true;
    oynatici.muted = muted;
    oynatici.currentTime = saniye;
    oynatici.audioMixingMode = 'duckOthers';
    // In seconds; at 0 expo-video sends no timeUpdate, and onZaman would stay silent.
    oynatici.timeUpdateEventInterval = 1;
    if (playing) oynatici.play();
  });

export const videoyuDinle: VideoyuDinle = (oynatici, { onDurum, onOynuyor, onZaman }) => {
  const telefonda = oynatici as VideoPlayer;
  const aboneler = [
    telefonda.addListener('statusChange', ({ status, error }) => onDurum(status, error?.message)),
    telefonda.addListener('playingChange', ({ isPlaying }) => onOynuyor(isPlaying)),
    telefonda.addListener('timeUpdate', onZaman),
  ];
  // The caller must run this to end all three subscriptions.
  return () => {
    for (const abone of aboneler) abone.remove();
  };
};

const kapali = { enable: false };

export const VideoGorunumu: Gorunum = ({ oynatici, kontroller, style }) => (
  <VideoView
    player={oynatici as VideoPlayer}
    nativeControls={kontroller}
    contentFit="contain"
    fullscreenOptions={kapali}
    allowsPictureInPicture={false}
    // The other kind ignores round corners and what should lie over it.
    surfaceType="textureView"
    style={style}
  />
);
