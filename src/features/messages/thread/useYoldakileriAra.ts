import { useApiGetObj } from '../../../api/useApiGet';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import { useMesajiDuyur } from '../../../media/queue/mesajSoketi';
import type { Sayi } from '../../../records/degerler';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { type Yoldaki, yoldakiYazilar } from './yoldakiYazilar';

/**
 * Asks the service whether texts have arrived whose sending got no answer; the others hear of those that have. False:
 * it can't be told now. A thread that has just read its newest page gives it along.
 */
export function useYoldakileriAra(konusmaId: Sayi) {
  const apiGet = useApiGetObj();
  const yoldakiler = yoldakiYazilar(useUyeId(), konusmaId);
  const mesajiDuyur = useMesajiDuyur();
  return useNonReactiveCallback((aranacaklar: Yoldaki[], ilkSayfa?: ListeCevabi) => {
    let son: ListeCevabi = { kume: -1, z: 0 };
    const oku = async (sayfa: number) => {
      const data = { id: konusmaId, sayfa, kume: son.kume, z: son.z };
      son =
        (sayfa === 1 && ilkSayfa) ||
        (await apiGet<ListeCevabi>({ url: 'mesajlarOku', data, noMesaj: !!ilkSayfa }));
      return son;
    };
    return yoldakiler.ara(aranacaklar, oku, (mesaj) => {
      if (!nu(mesaj.durum)) mesajiDuyur(mesaj);
    });
  });
}
