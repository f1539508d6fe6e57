import { useEffect, useRef, useState } from 'react';
import { useIstekPost } from '../../../api/useIstekPost';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Isaret, Sayi } from '../../../records/degerler';

type FotoCevabi = {
  /** Once the picture is made. */
  fotoUrl?: string;
  /** The picture is being made. */
  isTamam?: Isaret;
};

const ilk = {
  loading: true,
  error: false,
  fotoUrl: undefined as string | undefined,
  apiSonuc: undefined as ApiCevabi<FotoCevabi> | undefined,
};

/** Asks the service for the picture of the member's year; administrators also for that of another member. */
export function useYillikFoto(debugUyeId?: Sayi) {
  const istekPost = useIstekPost();
  const [durum, setDurum] = useState(ilk);
  const degistir = (yeni: Partial<typeof ilk>) => setDurum((eski) => ({ ...eski, ...yeni }));
  const sonIstek = useRef(0);
  const surenVarMi = useRef(false);

  const iste = useNonReactiveCallback(async (sessiz = false) => {
    // The timer waits for the reply: a late failure would take the place of the finished picture.
    if (sessiz && surenVarMi.current) return;
    sonIstek.current++;
    const no = sonIstek.current;
    surenVarMi.current = true;
    degistir(sessiz ? { error: false } : { error: false, loading: true });
    const cevap = await istekPost<FotoCevabi>(
      'v2/yillik-okuma-fotosu/istek',
      debugUyeId ? { debugUyeId } : undefined,
      { noMesaj: true, noHataMesaji: sessiz },
    );
    if (no !== sonIstek.current) return;
    surenVarMi.current = false;
    // The service goes on with the picture, whether or not the timer reaches it.
    if (sessiz && cevap.cevapsiz) return;
    const { fotoUrl, isTamam } = cevap._sonuc ?? {};
    degistir({
      apiSonuc: cevap,
      loading: false,
      ...(fotoUrl ? { fotoUrl: String(fotoUrl) } : { error: !nu(isTamam) }),
    });
  });
  useEffect(() => void iste(), [iste]);

  /** Forgets the picture, and a reply that is still on its way. */
  const temizle = useNonReactiveCallback(() => {
    sonIstek.current++;
    surenVarMi.current = false;
    setDurum({ ...ilk, loading: false });
  });
  return { ...durum, iste, temizle };
}
