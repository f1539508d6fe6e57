import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { dbGetItem, dbSetItem } from '../../../base/db';
import { nu } from '../../../base/nu';
import { rastgeleSayi } from '../../../base/rastgeleSayi';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';

const anahtar = derlemeBilgileri.beta ? 'ilkBegeni-3' : 'ilkBegeni';
const EN_FAZLA = 4;

/** Tells the member a few times that a double tap likes too: with the first like, then now and then. */
export function useIlkBegeniIpucu() {
  const ek = useEkMetin();
  const setAlertModal = useSetAlertModal();
  return async () => {
    const gosterilen = nu(await dbGetItem(anahtar)) || 0;
    if (gosterilen >= EN_FAZLA || (gosterilen && rastgeleSayi(3) !== 1)) return;
    setAlertModal({ baslik: ek('ilkBegeni'), bilgi: ek('ilkBegeniBilgi'), noVazgec: true });
    await dbSetItem(anahtar, String(gosterilen + 1));
  };
}
