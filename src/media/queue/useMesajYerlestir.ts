import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../records/ApiCevabi';
import { useMesajiDuyur } from './mesajSoketi';
import { mesajYukleniyor } from './mesajYuklemeleri';

type Cevap = ApiCevabi<{ mesaj?: object | null }>;

/** Puts the stored message in the place of the one shown while its file was on the way. */
export function useMesajYerlestir() {
  const setDataDegisim = useSetDataDegisim();
  const mesajiDuyur = useMesajiDuyur();
  return useNonReactiveCallback(async (geciciId: string, cevap: Promise<Cevap>) => {
    const gelen = cevap.then(({ _sonuc }) => _sonuc?.mesaj);
    mesajYukleniyor(geciciId, gelen);
    const mesaj = await gelen;
    if (mesaj) {
      mesajiDuyur(mesaj);
      setDataDegisim('mesaj', { ...mesaj, eskiId: geciciId, isGonderiliyor: false });
    } else {
      setDataDegisim('mesaj', { eskiId: geciciId, id: geciciId, silindi: 1 });
    }
  });
}
