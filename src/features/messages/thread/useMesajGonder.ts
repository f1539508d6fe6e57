import { useApiPostObj } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { YaziTaslagi } from '../../../forms/yaziTaslagi';
import { useMesajiDuyur } from '../../../media/queue/mesajSoketi';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { useOturumSuruyorMu } from '../../../state/useOturumSuruyorMu';
import { useUyeBilgileriYenile, useUyeId } from '../../../state/useUyeBilgileri';
import { zamanSimdiUnix } from '../../../ui/time/zamanSimdiUnix';
import { kacaniSor, okunanlariBildir } from '../core/mesajlarSoketi';
import { useGeciciMesajGoster } from '../core/useGeciciMesajGoster';
import { useSetKonusmaDegisim, useSetMesajDegisim } from '../core/useMesajDegisim';
import { onsuz } from './mesajTaslagi';
import { useYoldakileriAra } from './useYoldakileriAra';
import { yoldakiYazilar } from './yoldakiYazilar';

type Cevap = ApiCevabi & {
  mesaj?: Mesaj;
  /** An earlier sending had brought it, and the others know. */
  ulasmisMi?: boolean;
};

/** Sends what was written. It shows at once; a refused text is back in its field, and the answer is false. */
export function useMesajGonder(konusmaId: Sayi, taslak: YaziTaslagi) {
  const apiPost = useApiPostObj();
  const yoldakiler = yoldakiYazilar(useUyeId(), konusmaId);
  const yoldakileriAra = useYoldakileriAra(konusmaId);
  const goster = useGeciciMesajGoster(konusmaId);
  const mesajiDuyur = useMesajiDuyur();
  const oturumSuruyorMu = useOturumSuruyorMu();
  const uyeYenile = useUyeBilgileriYenile();
  const mesajDegisti = useSetMesajDegisim();
  const konusmaDegisti = useSetKonusmaDegisim();

  return useNonReactiveCallback(async (yazi: string, cevapVerilenMesaj?: Mesaj) => {
    const zaman = zamanSimdiUnix();
    const eskiId = goster({ mesaj: yazi, cevapVerilenMesaj });
    const giden = yoldakiler.yolaCikti(yazi, zaman);
    taslak.gonderildi(yazi);

    // What was put back into the field, because its sending got no answer, may have arrived, or be found before its turn.
    const oncekiler = yoldakiler.aranacaklar().filter((biri) => onsuz(yazi, biri.yazi) !== yazi);

    const { hata, cevapsiz, mesaj, ulasmisMi } = await yoldakiler.sirayla<Cevap>(async () => {
      const bittiMi = await yoldakileriAra(oncekiler);
      const ulasanlar = oncekiler.filter(({ mesaj }) => mesaj);
      for (const ulasan of ulasanlar) giden.yazi = onsuz(giden.yazi, ulasan.yazi);
      if (!bittiMi) return { hata: 1 };
      const mesaj = ulasanlar.at(-1)?.mesaj;
      if (mesaj && !giden.yazi.trim()) return { mesaj, ulasmisMi: true };
      return apiPost<Cevap>({
        url: `mesajKaydet?id=${encodeURIComponent(konusmaId)}`,
        data: {
          mesaj: giden.yazi,
          id: konusmaId,
          cevapVerilenMesajId: cevapVerilenMesaj?.id ?? '',
        },
        kendiAdina: true,
      });
    });
    if (hata || !mesaj) {
      mesajDegisti({ eskiId, id: eskiId, silindi: 1 });
      yoldakiler.geriKoy(giden.yazi);
      if (cevapsiz) yoldakiler.cevapGelmeyecek(giden);
      else {
        yoldakiler.cevapGeldi(giden);
        // The member may be in this conversation no more.
        kacaniSor();
      }
      return false;
    }
    yoldakiler.cevapGeldi(giden, mesaj);
    if (!ulasmisMi) mesajiDuyur(mesaj);
    konusmaDegisti({ konusmaid: konusmaId, arsiv: '0' });
    mesajDegisti({ ...mesaj, eskiId, isGonderiliyor: false });
    // Else what is answered at once counts as unread for as long as the two go on writing.
    void okunanlariBildir().then(() => uyeYenile('mesaj-gonder'));
    // The member may be back by now, in a thread that knows nothing of it.
    if (!oturumSuruyorMu()) kacaniSor();
    return true;
  });
}
