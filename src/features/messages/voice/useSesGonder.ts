import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useKuyrukEkle } from '../../../media/queue/useKuyrukEkle';
import type { Sayi } from '../../../records/degerler';
import { useGeciciMesajGoster } from '../core/useGeciciMesajGoster';

/** Sends a recording: it shows at once, and is uploaded whatever the reader does next. */
export function useSesGonder(konusmaId: Sayi) {
  const goster = useGeciciMesajGoster(konusmaId);
  const kuyrugaEkle = useKuyrukEkle();
  return useNonReactiveCallback((kayit: { ses: string; saniye: number }) => {
    const id = goster({ turu: 'ses', ses: kayit.ses, sesSaniye: String(kayit.saniye) });
    kuyrugaEkle('mesajSesGonder', { konusmaId, id, ...kayit }, false);
  });
}
