import { useApiPost } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { YaziTaslagi } from '../../../forms/yaziTaslagi';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { useUyeBilgileriYenile, useUyeId } from '../../../state/useUyeBilgileri';
import { zamanSimdiUnix } from '../../../ui/time/zamanSimdiUnix';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { useGeciciMesajGoster } from '../core/useGeciciMesajGoster';
import { useSetKonusmaDegisim, useSetMesajDegisim } from '../core/useMesajDegisim';
import { oneAl } from './mesajTaslagi';
import { yoldakiYazilar } from './yoldakiYazilar';

/** Sends what was written. It shows at once; a refused text is back in its field, and the answer is false. */
export function useMesajGonder(konusmaId: Sayi, taslak: YaziTaslagi) {
  const apiPost = useApiPost();
  const yoldakiler = yoldakiYazilar(useUyeId(), konusmaId);
  const goster = useGeciciMesajGoster(konusmaId);
  const soket = useMesajlarSocket();
  const uyeYenile = useUyeBilgileriYenile();
  const mesajDegisti = useSetMesajDegisim();
  const konusmaDegisti = useSetKonusmaDegisim();
  const baglantidaHata = useEkMetin()('baglantidaHata');

  return useNonReactiveCallback(async (yazi: string, cevapVerilenMesaj?: Mesaj) => {
    const zaman = zamanSimdiUnix();
    const eskiId = goster({ mesaj: yazi, cevapVerilenMesaj });
    const gonderim = yoldakiler.yolaCikti(yazi, zaman);
    taslak.gonderildi(yazi);

    const { hata, hataMesaji, mesaj } = await apiPost<ApiCevabi & { mesaj?: Mesaj }>(
      `mesajKaydet?id=${encodeURIComponent(konusmaId)}`,
      { mesaj: yazi, id: konusmaId, cevapVerilenMesajId: cevapVerilenMesaj?.id ?? '' },
    );
    if (hata || !mesaj) {
      mesajDegisti({ eskiId, id: eskiId, silindi: 1, isGonderiliyor: false });
      oneAl(taslak, yazi);
      if (hataMesaji === baglantidaHata) gonderim.cevapGelmeyecek();
      else gonderim.cevapGeldi();
      return false;
    }
    gonderim.cevapGeldi();
    soket.current.sendMessageSocket({ ...mesaj });
    konusmaDegisti({ konusmaid: konusmaId, arsiv: '0' });
    mesajDegisti({ ...mesaj, eskiId, isGonderiliyor: false });
    uyeYenile('mesaj-gonder');
    return true;
  });
}
