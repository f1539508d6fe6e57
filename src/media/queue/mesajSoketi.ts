import { useApiPostObj } from '../../api/useApiPost';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { Sayi } from '../../records/degerler';
import { useOturumSuruyorMu } from '../../state/useOturumSuruyorMu';

type Duyur = (mesaj: object) => void;

let duyuranlar: Duyur[] = [];

/** For the messages feature: what tells the others in a conversation of a stored message. Returns how to end it. */
export function mesajSoketiVer(duyur: Duyur) {
  duyuranlar = [...duyuranlar, duyur];
  return () => {
    duyuranlar = duyuranlar.filter((biri) => biri !== duyur);
  };
}

/** Tells the others of a stored message. The connection is the next member's once the sender has gone. */
export function useMesajiDuyur() {
  const oturumSuruyorMu = useOturumSuruyorMu();
  const apiPost = useApiPostObj();
  return useNonReactiveCallback((mesaj: { id?: Sayi }) => {
    if (oturumSuruyorMu()) return duyuranlar.at(-1)?.(mesaj);
    const istek = { url: 'v2/mesajlar/push', data: { idler: mesaj.id } };
    void apiPost({ ...istek, noMesaj: true, noGirisPopup: true, kendiAdina: true });
  });
}
