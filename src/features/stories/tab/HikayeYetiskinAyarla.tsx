/*
 * Draws the switch for adult content, with `useAyarAnahtari` supplying its props.
 */
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import { useAyarAnahtari } from '../../../forms/useAyarAnahtari';
import { useEkMetin } from '../../../lang/useEkMetin';

/** Whether the member finds adult stories too. */
export function HikayeYetiskinAyarla() {
  const ek = useEkMetin();
  // The value has a different name each way: it is read as `isAyarAcik` and saved as `isAcik`.
  const anahtar = useAyarAnahtari({
    okuma: ['v2/hikayeler/yetiskinCek', 'isAyarAcik'],
    kayit: ['v2/hikayeler/yetiskinAyarla', 'isAcik'],
  });
  return (
    <InputSwitchV2 {...anahtar} baslik={ek('yetiskinIcerigi')} bilgi={ek('yetiskinIcerigiBilgi')} />
  );
}
