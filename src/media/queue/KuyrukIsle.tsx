/*
 * Turns queue entries into running uploads. An effect on the queue picks the jobs in 'bekliyor',
 * hands each to the sender for its kind, then marks them all 'isleniyor' in one update. Nothing is
 * awaited here, as the senders deal with the answers themselves.
 */
import { useEffect, useState } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { KuyrukIsi } from './KuyrukIsi';
import { useKuyruk, useKuyrukSet } from './KuyrukProvider';
import {
  useKuyrukMesajSesGonder,
  useKuyrukMesajVideoGonder,
  useKuyukMesajResimGonder,
} from './kuyrukMesajlari';
import { useKuyrukVideoGonder } from './useKuyrukVideoGonder';

/** Starts each waiting job once, as soon as it sees it; one that failed may wait again. */
export function KuyrukIsle() {
  const kuyruk = useKuyruk();
  const { topluGuncelle } = useKuyrukSet();
  // A pass may come before the queue knows what the last one has started.
  const [baslayanlar] = useState(() => new Set<string>());
  const videoGonder = useKuyrukVideoGonder();
  const mesajSesGonder = useKuyrukMesajSesGonder();
  const mesajVideoGonder = useKuyrukMesajVideoGonder();
  const mesajResimGonder = useKuyukMesajResimGonder();

  const baslat = useNonReactiveCallback((is: KuyrukIsi) => {
    // Only the video sender writes its outcome back to the queue, so only it gets the job's id.
    if (is.islem === 'videoGonder') void videoGonder(is.veri, { kuyrukId: is.id });
    else if (is.islem === 'mesajSesGonder') mesajSesGonder(is.veri);
    else if (is.islem === 'mesajVideoGonder') mesajVideoGonder(is.veri);
    else mesajResimGonder(is.veri);
  });

  useEffect(() => {
    // An id is forgotten once its job has left 'bekliyor' or the queue; without this a failed job
    // set back to 'bekliyor' would never start again.
    for (const id of baslayanlar) {
      if (!kuyruk.some((is) => is.id === id && is.durum === 'bekliyor')) baslayanlar.delete(id);
    }
    const yeniler = kuyruk.filter(({ id, durum }) => durum === 'bekliyor' && !baslayanlar.has(id));
    if (!yeniler.length) return;
    for (const is of yeniler) {
      baslayanlar.add(is.id);
      baslat(is);
    }
    // The pass that this update causes finds nothing new and ends at the early return, so the
    // effect does not loop.
    topluGuncelle(yeniler.map(({ id }) => ({ id, durum: 'isleniyor' })));
  }, [kuyruk, baslayanlar, baslat, topluGuncelle]);
  return null;
}
