/*
 * Records with MediaRecorder and gives the result as an object URL. baslat gets a stream, from the
 * microphone or a generated tone, and starts the recorder; durdur stops it, waits for its data and
 * releases the tracks. bittiMi is never reset, so a recorder serves one recording.
 */
import { useEffect, useState } from 'react';
import { kaydet } from '../system/kayit';
import type { SesKaydedici, UseSesKaydedici } from './sesKaydediciTuru';

/** A tone, where the machine has no microphone. */
function sesUret() {
  const ortam = new AudioContext();
  const hedef = ortam.createMediaStreamDestination();
  const ton = ortam.createOscillator();
  ton.connect(hedef);
  ton.start();
  return hedef.stream;
}

const mikrofon = () =>
  navigator.mediaDevices.getUserMedia({ audio: true }).catch((hata: DOMException) => {
    // Only a missing microphone leads to the tone; a refusal is thrown on, and baslat swallows it.
    if (hata.name !== 'NotFoundError') throw hata;
    return sesUret();
  });

function kaydediciYap(): SesKaydedici {
  let kayit: MediaRecorder | undefined;
  let basladi = 0;
  let adres = '';
  let bittiMi = false;
  const kaydediyorMu = () => kayit?.state === 'recording';
  return {
    async baslat() {
      try {
        const ses = await mikrofon();
        if (bittiMi) return;
        kayit = new MediaRecorder(ses);
        kayit.start();
        basladi = Date.now();
        kaydet('ses', 'kayit');
      } catch {}
    },
    durum: () => ({ kaydediyorMu: kaydediyorMu(), saniye: (Date.now() - basladi) / 1000 }),
    async durdur() {
      bittiMi = true;
      // With nothing recording, the address kept so far is returned, so the cleanup of the view
      // may call this again after a stop.
      if (!kayit || !kaydediyorMu()) return adres;
      const { stream } = kayit;
      // Started without a time slice, the recorder delivers its data in one piece after stop(), so
      // the first event holds the whole recording. The listener must be there before that.
      const icerik = new Promise<Blob>((bitti) => {
        kayit?.addEventListener('dataavailable', ({ data }) => bitti(data));
      });
      kayit.stop();
      adres = URL.createObjectURL(await icerik);
      for (const parca of stream.getTracks()) parca.stop();
      kaydet('ses', 'durdu');
      return adres;
    },
  };
}

/** The browser's recorder. */
export const useSesKaydedici: UseSesKaydedici = () => {
  const [kaydedici] = useState(kaydediciYap);
  useEffect(() => () => void kaydedici.durdur(), [kaydedici]);
  return kaydedici;
};
