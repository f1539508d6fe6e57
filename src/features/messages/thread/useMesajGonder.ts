import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Sayi } from '../../../api/kayit/degerler';
import type { Mesaj } from '../../../api/kayit/konusma';
import { useApiPost } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { YaziTaslagi } from '../../../forms/yaziTaslagi';
import { useUyeBilgileriRef, useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { bosMesaj, rastgeleId } from '../core/bosMesaj';
import { sohbetlereEkle, useMesajlarSocket } from '../core/mesajlarSoketi';
import { useSetKonusmaDegisim, useSetMesajDegisim } from '../core/useMesajDegisim';

/** Sends what was written. It shows at once; a refused text is back in its field. */
export function useMesajGonder(konusmaId: Sayi, taslak: YaziTaslagi) {
  const apiPost = useApiPost();
  const soket = useMesajlarSocket();
  const uyeRef = useUyeBilgileriRef();
  const uyeYenile = useUyeBilgileriYenile();
  const mesajDegisti = useSetMesajDegisim();
  const konusmaDegisti = useSetKonusmaDegisim();

  return useNonReactiveCallback(async (yazi: string, cevapVerilenMesaj?: Mesaj) => {
    if (!yazi) return;
    const eskiId = String(rastgeleId());
    const simdi = Math.floor(Date.now() / 1000);
    const gecici: Mesaj = {
      ...bosMesaj(),
      id: eskiId,
      eskiId,
      konusmaid: konusmaId,
      uye: uyeRef.current,
      mesaj: yazi,
      mesajParse: { dolu: true, key: `yeni-mesaj-${eskiId}`, parse: [yazi] },
      isGonderiliyor: true,
      durum: '0',
      cevapVerilenMesaj,
      tarihsaat: simdi,
      tarihsaatTime: simdi,
    };
    mesajDegisti(gecici);
    sohbetlereEkle(gecici);
    taslak.gonderildi(yazi);

    const { hata, mesaj } = await apiPost<ApiCevabi & { mesaj?: Mesaj }>(
      `mesajKaydet?id=${encodeURIComponent(konusmaId)}`,
      { mesaj: yazi, id: konusmaId, cevapVerilenMesajId: cevapVerilenMesaj?.id ?? '' },
    );
    if (hata || !mesaj) {
      mesajDegisti({ eskiId, id: eskiId, silindi: 1, isGonderiliyor: false });
      const sonra = taslak.oku();
      taslak.yaz(sonra ? `${yazi}\n${sonra}` : yazi);
      return;
    }
    soket.current.sendMessageSocket({ ...mesaj });
    konusmaDegisti({ konusmaid: konusmaId, arsiv: '0' });
    mesajDegisti({ ...mesaj, eskiId, isGonderiliyor: false });
    uyeYenile('mesaj-gonder');
  });
}
