/*
 * Starts two things on mount, the push registration that reveals the permission and the request
 * for the settings, and shows a spinner until both are known. A failed request offers a retry, and
 * a refused permission shows a message in place of the rows.
 */
import { useEffect, useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { push } from '../../../device/system/push';
import { registerForPushNotificationsAsync } from '../../../device/system/registerForPushNotificationsAsync';
import { useCeviri } from '../../../lang/useCeviri';
import { useAppFocus } from '../../../state/useAppFocus';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { UyeAyarSatirlari } from './UyeAyarSatirlari';

const YAVAS_ACILIS = 500;

/** Which notifications the member gets; useless without the phone's permission. */
export function BildirimAyarlari() {
  const apiGet = useApiGet();
  const { bildirim_izni_yok } = useCeviri('ayarlar');
  // `undefined` means not known yet and keeps the spinner; `false` is a refusal, and only that
  // makes the effect below ask again.
  const [izin, setIzin] = useState<boolean>();
  const [cevap, setCevap] = useState<{ hata?: unknown; bildirim?: unknown }>();
  const [soruldu, setSoruldu] = useState(0);

  const yukle = useNonReactiveCallback(async () => {
    setCevap(undefined);
    // Stamped before the request leaves, so it tells when the settings were asked for, not when
    // they arrived.
    setSoruldu(Date.now());
    const gelen = await apiGet('bildirimAyarlari');
    // A good answer is held back for another half second; a failure shows at once.
    if (!gelen.hata) await new Promise((bitti) => setTimeout(bitti, YAVAS_ACILIS));
    setCevap(gelen);
  });
  useEffect(() => {
    registerForPushNotificationsAsync().then((jeton) => setIzin(typeof jeton === 'string'));
    void yukle();
  }, [yukle]);
  // Back from the phone's settings, where the message below sends the member.
  const onPlanda = useAppFocus();
  useEffect(() => {
    if (izin !== false || !onPlanda) return;
    // Only a yes changes anything. After a no or a failed query the message stays until the app
    // comes to the front again.
    push.izinVarMi().then(
      (varMi) => varMi && setIzin(true),
      () => {},
    );
  }, [izin, onPlanda]);

  // Tested first, so a failed request shows even while the permission is still unknown.
  if (cevap?.hata) return <MesajYaz className="pv-25" butonOnPress={() => void yukle()} />;
  if (!cevap || izin === undefined) return <Yukleniyor className="pv-25" />;
  // With `dev` set the rows are drawn without the permission.
  if (!izin && !derlemeBilgileri.dev) {
    return <MesajYaz className="pv-25" bilgi={bildirim_izni_yok} />;
  }
  return (
    <Kap>
      <UyeAyarSatirlari satirlar={cevap.bildirim} soruldu={soruldu} />
    </Kap>
  );
}
