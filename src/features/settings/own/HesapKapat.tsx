/*
 * Fills HesapBitir with the URLs and texts for closing, takes the password and message labels that
 * the deletion uses too, and asks for a refresh of the member's data after the submit has
 * succeeded.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { HesapBitir } from './HesapBitir';

/** Closes the account until the member signs in again. */
export function HesapKapat() {
  const m = useCeviri('ayarlar');
  const ek = useEkMetin();
  const uyeYenile = useUyeBilgileriYenile();
  return (
    <HesapBitir
      bilgiUrl="hesapKapatmaCek"
      submitUrl="hesapKapat"
      sifre={m.hesap_sil_sifre}
      mesaj={m.hesap_sil_mesaj}
      placeholder={ek('nedenKapatiyorsunuz')}
      bilgi={ek('nedenKapatiyorsunuzBilgi')}
      submitYazi={ek('hesabimiKapat')}
      onBitti={() => uyeYenile('hesap-kapat')}
    />
  );
}
