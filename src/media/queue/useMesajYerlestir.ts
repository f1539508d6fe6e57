/*
 * Follows a message's upload to its answer and publishes the outcome as a 'mesaj' change, with the
 * temporary id in `eskiId` so that receivers can find the message shown until then.
 */
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Sayi } from '../../records/degerler';
import { zamanSimdiUnix } from '../../ui/time/zamanSimdiUnix';
import { useMesajiDuyur } from './mesajSoketi';
import { mesajYukleniyor } from './mesajYuklemeleri';

type Cevap = ApiCevabi<{ mesaj?: { id?: Sayi } | null }>;

/** Puts the stored message in the place of the one shown while its file was on the way. */
export function useMesajYerlestir() {
  const setDataDegisim = useSetDataDegisim();
  const mesajiDuyur = useMesajiDuyur();
  return useNonReactiveCallback(async (geciciId: string, cevap: Promise<Cevap>) => {
    // Registered before the wait below, so mesajYuklemesi can find the upload while it is still
    // running.
    mesajYukleniyor(
      geciciId,
      cevap.then(({ _sonuc }) => _sonuc?.mesaj),
    );
    const { _sonuc, cevapsiz } = await cevap;
    const mesaj = _sonuc?.mesaj;
    if (mesaj) {
      mesajiDuyur(mesaj);
      setDataDegisim('mesaj', { ...mesaj, eskiId: geciciId, isGonderiliyor: false });
    } else {
      // With no stored message there is no new id, so both fields carry the temporary one.
      setDataDegisim('mesaj', {
        eskiId: geciciId,
        id: geciciId,
        silindi: 1,
        ...(cevapsiz && { cevapsizdenBeri: zamanSimdiUnix() }),
      });
    }
  });
}
