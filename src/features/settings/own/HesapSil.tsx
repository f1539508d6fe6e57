/*
 * Fills HesapBitir for the deletion, but only for a signed-in member; anyone else is told to sign
 * in. The refresh of the member's data is asked for as soon as the explanation has arrived, before
 * anything is submitted.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useUyeBilgileriYenile, useUyeDurum } from '../../../state/useUyeBilgileri';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { HesapBitir } from './HesapBitir';

/** Deletes the account for good. */
export function HesapSil() {
  const m = useCeviri('ayarlar');
  const { girisYapiniz } = useCeviri('ortak');
  const uyeMi = useUyeDurum();
  const uyeYenile = useUyeBilgileriYenile();
  // Stands after the hooks, because React needs the same hooks on every draw.
  if (!uyeMi) return <SayfaMesaj mesajBaslik={girisYapiniz} />;
  return (
    <HesapBitir
      bilgiUrl="v2/uyeler/diger/hesapSilmeCek"
      submitUrl="v2/uyeler/diger/hesapSil"
      sifre={m.hesap_sil_sifre}
      mesaj={m.hesap_sil_mesaj}
      placeholder={m.hesap_sil_placeholder}
      bilgi={m.hesap_sil_bilgi}
      submitYazi={m.hesap_sil_buton}
      onBilgi={() => uyeYenile('hesap-sil')}
    />
  );
}
