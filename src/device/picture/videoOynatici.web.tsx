/*
 * Plays a video through a plain video element kept behind the app's player type. The player's
 * getters read the element live, and a shared WeakMap leads from player to element for the hook,
 * the listeners and the view. The hook makes the player once, the view puts its element into the
 * page, and unmounting unloads it.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import type {
  VideoGorunumu as Gorunum,
  UseVideoOynatici,
  VideoBaslangici,
  VideoOynatici,
  VideoyuDinle,
} from './videoOynaticiTuru';

const ARALIK = 1000;
/**
 * The weak keys let an element go together with its player.
 */
const elemanlar = new WeakMap<VideoOynatici, HTMLVideoElement>();

/**
 * Gives the end of the loaded range around the current time. With 0–10 and 30–40 loaded, 32 gives
 * 40, while 20 lies in the gap and gives -1.
 */
function tamponSonu({ buffered, currentTime }: HTMLVideoElement) {
  for (let no = 0; no < buffered.length; no++) {
    if (buffered.start(no) <= currentTime && buffered.end(no) >= currentTime) {
      return buffered.end(no);
    }
  }
  return -1;
}

function oynaticiYap(video: string, { saniye, muted, playing }: VideoBaslangici): VideoOynatici {
  const eleman = document.createElement('video');
  Object.assign(eleman, { loop: true, playsInline: true, muted, src: video, currentTime: saniye });
  Object.assign(eleman.style, { width: '100%', height: '100%', objectFit: 'contain' });
  const oynatici: VideoOynatici = {
    get muted() {
      return eleman.muted;
    },
    set muted(yeni) {
      eleman.muted = yeni;
    },
    get playing() {
      return !eleman.paused;
    },
    get duration() {
      // The duration is NaN until the metadata has come; that becomes 0.
      return eleman.duration || 0;
    },
    get currentTime() {
      return eleman.currentTime;
    },
    get bufferedPosition() {
      return tamponSonu(eleman);
    },
    get status() {
      if (eleman.error) return 'error';
      return eleman.readyState >= eleman.HAVE_FUTURE_DATA ? 'readyToPlay' : 'loading';
    },
    play: () => {
      eleman.play().catch((hata: DOMException) => {
        // Browsers refuse sound before the first press on the page.
        if (hata.name !== 'NotAllowedError') return;
        // Muted playback is usually allowed, so the second try starts without sound, and the
        // player's muted then reads true.
        eleman.muted = true;
        eleman.play().catch(() => {});
      });
    },
    pause: () => eleman.pause(),
  };
  // videoyuDinle and VideoGorunumu find the element only through this entry.
  elemanlar.set(oynatici, eleman);
  if (playing) oynatici.play();
  return oynatici;
}

export const useVideoOynatici: UseVideoOynatici = (video, baslangic) => {
  // The initializer runs on the first render only: another video needs a new mount, for instance
  // through a key.
  const [oynatici] = useState(() => oynaticiYap(video, baslangic));
  useEffect(
    () => () => {
      const eleman = elemanlar.get(oynatici);
      eleman?.pause();
      // Pausing alone would keep the loaded data; without src, load() makes the element drop it
      // and stop downloading.
      eleman?.removeAttribute('src');
      eleman?.load();
    },
    [oynatici],
  );
  return oynatici;
};

export const videoyuDinle: VideoyuDinle = (oynatici, { onDurum, onOynuyor, onZaman }) => {
  const eleman = elemanlar.get(oynatici);
  const son = new AbortController();
  // The status is worked out when the event comes, so three different events can share this
  // handler.
  const degisti = () => onDurum(oynatici.status, eleman?.error?.message);
  for (const ad of ['error', 'canplay', 'waiting']) {
    eleman?.addEventListener(ad, degisti, { signal: son.signal });
  }
  for (const ad of ['play', 'pause']) {
    eleman?.addEventListener(ad, () => onOynuyor(oynatici.playing), { signal: son.signal });
  }
  // Ticks while paused too, unlike the element's own timeupdate.
  const zamanlayici = setInterval(onZaman, ARALIK);
  return () => {
    // One abort removes all the listeners added with this signal.
    son.abort();
    clearInterval(zamanlayici);
  };
};

export const VideoGorunumu: Gorunum = ({ oynatici, kontroller, style }) => {
  const yer = useRef<View>(null);
  useLayoutEffect(() => {
    const eleman = elemanlar.get(oynatici);
    if (!eleman) return;
    eleman.controls = kontroller;
    // Moves the existing element instead of making one, so its position and loaded data stay. An
    // element has one parent, so a second view of the same player would take it from the first.
    (yer.current as unknown as HTMLElement).replaceChildren(eleman);
  }, [oynatici, kontroller]);
  return <View ref={yer} style={style} />;
};
