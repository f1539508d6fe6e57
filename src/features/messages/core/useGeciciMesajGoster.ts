/*
 * Puts together a message from blank defaults, the current member and the caller's fields, then
 * hands the same object to the store and to the open threads of its conversation.
 */
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { useUyeBilgileriRef } from '../../../state/useUyeBilgileri';
import { zamanSimdiUnix } from '../../../ui/time/zamanSimdiUnix';
import { bosMesaj, rastgeleId } from './bosMesaj';
import { geciciMesajEkle } from './geciciMesajlar';
import { sohbetlereEkle } from './mesajlarSoketi';

/** Shows a message before the service has it; gives the id that it has until then. */
export function useGeciciMesajGoster(konusmaId: Sayi) {
  const uyeRef = useUyeBilgileriRef();
  return useNonReactiveCallback((alanlar: Partial<Mesaj>) => {
    // id and eskiId start out equal. The service's answer brings another id, and eskiId is what
    // still ties it to this message.
    const id = String(rastgeleId());
    const simdi = zamanSimdiUnix();
    const { mesaj: yazi } = alanlar;
    // The caller's fields are spread last, so they win over the defaults set here.
    const mesaj: Mesaj = {
      ...bosMesaj(),
      id,
      eskiId: id,
      konusmaid: konusmaId,
      uye: uyeRef.current,
      isGonderiliyor: true,
      durum: '0',
      tarihsaat: simdi,
      tarihsaatTime: simdi,
      ...(yazi && { mesajParse: { dolu: true, key: `yeni-mesaj-${id}`, parse: [yazi] } }),
      ...alanlar,
    };
    geciciMesajEkle(mesaj);
    sohbetlereEkle(mesaj);
    return id;
  });
}
