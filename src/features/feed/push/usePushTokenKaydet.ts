import { useEffect, useRef } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { androidBildirimKanaliVarMi } from '../../../base/config/ortakDegiskenler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { registerForPushNotificationsAsync } from '../../../device/system/registerForPushNotificationsAsync';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useAppFocus } from '../../../state/useAppFocus';
import { useUyeAnaYetki, useUyeDurum } from '../../../state/useUyeBilgileri';

/** Tells the service once where this phone gets its notifications. */
export function usePushTokenKaydet() {
  const { beta } = derlemeBilgileri;
  const onPlanda = useAppFocus();
  const uyeDurum = useUyeDurum();
  const anaYetki = useUyeAnaYetki();
  const apiGet = useApiGetObj();
  const mesajHata = useMesajHata();
  const denendi = useRef(false);

  const kaydet = useNonReactiveCallback(async () => {
    const sonuc = await registerForPushNotificationsAsync();
    if (typeof sonuc !== 'string' || !sonuc) {
      // Others need not hear of it: they may have said no.
      const hata = typeof sonuc === 'string' ? 'Token hatası' : `Bildirim:${sonuc.hata}`;
      if (beta || anaYetki) mesajHata(hata);
      return;
    }
    const { hata } = await apiGet({
      url: 'tokenKaydet',
      data: { token: sonuc, ...(androidBildirimKanaliVarMi && { kanal: 1 }) },
      noMesaj: anaYetki ? 0 : 1,
      noGirisPopup: true,
    });
    if (hata && beta) mesajHata(String(hata));
  });
  useEffect(() => {
    if (denendi.current || !onPlanda || !uyeDurum) return;
    denendi.current = true;
    void kaydet();
  }, [onPlanda, uyeDurum, kaydet]);
}
