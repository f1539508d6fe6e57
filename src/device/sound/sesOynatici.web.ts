/*
 * Plays one address with an Audio element that is never put into the page. The element holds the
 * state; each listed event copies it into React through oku. The address is read once, when the
 * element is made.
 */
import { useEffect, useState } from 'react';
import type { UseSesOynatici } from './sesOynaticiTuru';

const olaylar = ['canplay', 'waiting', 'timeupdate', 'play', 'playing', 'pause', 'seeked', 'ended'];

const oku = (ses: HTMLAudioElement) => ({
  hazirMi: ses.readyState >= ses.HAVE_CURRENT_DATA,
  oynuyorMu: !ses.paused && !ses.ended,
  // Recordings of browsers don't know their own length.
  sure: Number.isFinite(ses.duration) ? ses.duration : 0,
  konum: ses.currentTime,
});

export const useSesOynatici: UseSesOynatici = (adres) => {
  const [ses] = useState(() => new Audio(adres));
  const [durum, setDurum] = useState(() => oku(ses));
  useEffect(() => {
    const son = new AbortController();
    for (const olay of olaylar) {
      ses.addEventListener(olay, () => setDurum(oku(ses)), { signal: son.signal });
    }
    return () => {
      son.abort();
      ses.pause();
      // Taking the source away and calling load() makes the element let go of its media.
      ses.removeAttribute('src');
      ses.load();
    };
  }, [ses]);
  return {
    ...durum,
    // play() rejects when the browser blocks it or a pause interrupts it.
    oynat: () => void ses.play().catch(() => {}),
    duraklat: () => ses.pause(),
    basaSar: async () => {
      ses.currentTime = 0;
    },
  };
};
