import { useApiPostObj } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { YaziTaslagi } from '../../../forms/yaziTaslagi';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMesajiDuyur } from '../../../media/queue/mesajSoketi';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { useOturumSuruyorMu } from '../../../state/useOturumSuruyorMu';
import { useUyeBilgileriYenile, useUyeId } from '../../../state/useUyeBilgileri';
import { zamanSimdiUnix } from '../../../ui/time/zamanSimdiUnix';
import { kacaniSor } from '../core/mesajlarSoketi';
import { useGeciciMesajGoster } from '../core/useGeciciMesajGoster';
import { useSetKonusmaDegisim, useSetMesajDegisim } from '../core/useMesajDegisim';
import { yoldakiYazilar } from './yoldakiYazilar';

/** Sends what was written. It shows at once; a refused text is back in its field, and the answer is false. */
export function useMesajGonder(konusmaId: Sayi, taslak: YaziTaslagi) {
  const apiPost = useApiPostObj();
  const yoldakiler = yoldakiYazilar(useUyeId(), konusmaId);
  const goster = useGeciciMesajGoster(konusmaId);
  const mesajiDuyur = useMesajiDuyur();
  const oturumSuruyorMu = useOturumSuruyorMu();
  const uyeYenile = useUyeBilgileriYenile();
  const mesajDegisti = useSetMesajDegisim();
  const konusmaDegisti = useSetKonusmaDegisim();
  const baglantidaHata = useEkMetin()('baglantidaHata');

  return useNonReactiveCallback(async (yazi: string, cevapVerilenMesaj?: Mesaj) => {
    const zaman = zamanSimdiUnix();
    const eskiId = goster({ mesaj: yazi, cevapVerilenMesaj });
    const gonderim = yoldakiler.yolaCikti(yazi, zaman);
    taslak.gonderildi(yazi);

    const cevap = await yoldakiler.sirayla(async () => {
      if (await yoldakiler.ulasmisMi(yazi)) return undefined;
      return apiPost<ApiCevabi & { mesaj?: Mesaj }>({
        url: `mesajKaydet?id=${encodeURIComponent(konusmaId)}`,
        data: { mesaj: yazi, id: konusmaId, cevapVerilenMesajId: cevapVerilenMesaj?.id ?? '' },
        kendiAdina: true,
      });
    });
    if (!cevap) {
      // It stands in the thread already.
      gonderim.cevapGeldi();
      mesajDegisti({ eskiId, id: eskiId, silindi: 1 });
      return true;
    }
    const { hata, hataMesaji, mesaj } = cevap;
    if (hata || !mesaj) {
      mesajDegisti({ eskiId, id: eskiId, silindi: 1 });
      yoldakiler.geriKoy(yazi);
      if (hataMesaji === baglantidaHata) gonderim.cevapGelmeyecek();
      else {
        gonderim.cevapGeldi();
        // The member may be in this conversation no more.
        kacaniSor();
      }
      return false;
    }
    gonderim.cevapGeldi();
    mesajiDuyur(mesaj);
    konusmaDegisti({ konusmaid: konusmaId, arsiv: '0' });
    mesajDegisti({ ...mesaj, eskiId, isGonderiliyor: false });
    uyeYenile('mesaj-gonder');
    // The member may be back by now, in a thread that knows nothing of it.
    if (!oturumSuruyorMu()) kacaniSor();
    return true;
  });
}
