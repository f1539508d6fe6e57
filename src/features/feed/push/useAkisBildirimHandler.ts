/*
 * Turns a tapped push into navigation. A conversation id opens the messages at once, while a
 * notification id is sent to the service, whose answer may hold the link to open; the member's
 * data is refreshed after that. The effect listens for taps as long as the component is mounted
 * and, on iOS, first sets the badge to 0.
 */
import { useEffect } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { push } from '../../../device/system/push';
import type { PushVerisi } from '../../../device/system/pushTuru';
import { rozetAyarla } from '../../../device/system/rozet';
import type { ApiLinki } from '../../../links/LinkNesnesi';
import { odakEkraniBul } from '../../../links/page/kokNavigasyon';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkFromApi } from '../../../links/useLinkFromApi';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';

type Cevap = ApiCevabi & { bildirim?: { link?: ApiLinki } | null };

/** Opens what a tapped notification is about. */
export function useAkisBildirimHandler() {
  const apiGet = useApiGetObj();
  const link = useLinkDynamic();
  const apiLinki = useLinkFromApi();
  const uyeYenile = useUyeBilgileriYenile();

  const dokunuldu = useNonReactiveCallback(async ({ bildirimId, konusmaId }: PushVerisi) => {
    if (konusmaId) link('mesajlar').onPress();
    if (!bildirimId) return;
    // Read before the request so that it can be compared with the focused screen after it; read
    // later, it could not show that the member had moved.
    const yer = odakEkraniBul()?.rota.key;
    const { bildirim } = await apiGet<Cevap>({
      url: 'bildirimGoruldu',
      data: { bildirimId },
      noMesaj: 1,
      noGirisPopup: true,
    });
    // Whoever has gone on since the tap stays where they are.
    if (bildirim?.link && odakEkraniBul()?.rota.key === yer) apiLinki(bildirim.link).onPress();
    uyeYenile('bildirim-dokunma');
  });
  useEffect(() => {
    if (platformBilgileri.iosP) rozetAyarla(0);
    return push.dokunmalariDinle((veri) => void dokunuldu(veri));
  }, [dokunuldu]);
}
