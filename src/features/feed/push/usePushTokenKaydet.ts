import { useEffect, useRef } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { androidBildirimKanaliVarMi } from '../../../base/config/ortakDegiskenler';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { push } from '../../../device/system/push';
import { registerForPushNotificationsAsync } from '../../../device/system/registerForPushNotificationsAsync';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useAppFocus } from '../../../state/useAppFocus';
import { useUyeAnaYetki, useUyeDurum } from '../../../state/useUyeBilgileri';

/** Tells the service where this phone gets its notifications: at the start, or once the member has allowed them. */
export function usePushTokenKaydet() {
  const { beta } = derlemeBilgileri;
  const onPlanda = useAppFocus();
  const uyeDurum = useUyeDurum();
  const anaYetki = useUyeAnaYetki();
  const apiGet = useApiGetObj();
  const mesajHata = useMesajHata();
  const durum = useRef<'ilk' | 'suruyor' | 'olmadi' | 'oldu'>('ilk');

  const kaydet = useNonReactiveCallback(async () => {
    const sonuc = await registerForPushNotificationsAsync();
    if (typeof sonuc !== 'string' || !sonuc) {
      // Others need not hear of it: they may have said no.
      const hata = typeof sonuc === 'string' ? 'Token hatası' : `Bildirim:${sonuc.hata}`;
      if (beta || anaYetki) mesajHata(hata);
      return false;
    }
    const { hata } = await apiGet({
      url: 'tokenKaydet',
      data: { token: sonuc, ...(androidBildirimKanaliVarMi && { kanal: 1 }) },
      noMesaj: anaYetki ? 0 : 1,
      noGirisPopup: true,
    });
    if (hata && beta) mesajHata(String(hata));
    return !hata;
  });
  const dene = useNonReactiveCallback(async () => {
    const { current: onceki } = durum;
    if (onceki === 'suruyor' || onceki === 'oldu') return;
    durum.current = 'suruyor';
    // Who has said no is not asked again, but may have changed it in the settings of the phone.
    const sorulurMu = onceki === 'ilk' || (await push.izinVarMi().catch(() => false));
    durum.current = sorulurMu && (await kaydet()) ? 'oldu' : 'olmadi';
  });
  useEffect(() => {
    if (onPlanda && uyeDurum) void dene();
  }, [onPlanda, uyeDurum, dene]);
}
