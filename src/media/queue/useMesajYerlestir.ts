import type { ApiCevabi } from '../../api/ApiCevabi';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useOturumSuruyorMu } from '../../state/useOturumSuruyorMu';
import { mesajiDuyur } from './mesajSoketi';

type Cevap = ApiCevabi<{ mesaj?: object | null }>;

/** Puts the stored message in the place of the one shown while its file was on the way. */
export function useMesajYerlestir() {
  const setDataDegisim = useSetDataDegisim();
  const oturumSuruyorMu = useOturumSuruyorMu();
  return useNonReactiveCallback(async (geciciId: string, cevap: Promise<Cevap>) => {
    const mesaj = (await cevap)._sonuc?.mesaj;
    if (mesaj) {
      if (oturumSuruyorMu()) mesajiDuyur(mesaj);
      setDataDegisim('mesaj', { ...mesaj, eskiId: geciciId, isGonderiliyor: false });
    } else {
      setDataDegisim('mesaj', { eskiId: geciciId, id: geciciId, silindi: 1 });
    }
  });
}
