import { useRef, useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useSayilariYenile } from '../../../api/useSayilariYenile';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useHesapGirisYap } from '../useHesapGirisYap';

/** The app is being rebuilt for the other account meanwhile. */
const GECIS_SURESI = 1000;

/** Switches to a linked account, or unlinks it; one at a time. */
export function useHesapIslemleri() {
  const { hesapBaglantisiniKes, hesapBaglantisiniKesBilgi } = useCeviri('okurlar');
  const { bekleyiniz } = useCeviri('ortak');
  const apiGet = useApiV2Get();
  const girisYap = useHesapGirisYap();
  const sayilariYenile = useSayilariYenile('coklu-hesap');
  const mesajHata = useMesajHata();
  const setAlertModal = useSetAlertModal();
  const mesgulMu = useRef(false);
  const [loading, setLoading] = useState(false);
  const mesgulYap = (mesgul: boolean) => {
    mesgulMu.current = mesgul;
    setLoading(mesgul);
  };

  const gecisYap = useNonReactiveCallback(async (icerikId?: Sayi) => {
    if (mesgulMu.current) return mesajHata(bekleyiniz);
    mesgulYap(true);
    const { bilgi, oturumkodu } = await apiGet<ApiCevabi & { oturumkodu?: string }>({
      url: 'hesap/coklu/gecisYap',
      data: { icerikId },
    });
    if (!bilgi || !oturumkodu) return mesgulYap(false);
    await girisYap({ kod: oturumkodu });
    setTimeout(() => mesgulYap(false), GECIS_SURESI);
  });
  const cikar = async (icerikId?: Sayi) => {
    if (mesgulMu.current) return mesajHata(bekleyiniz);
    mesgulYap(true);
    const { bilgi } = await apiGet({ url: 'hesap/coklu/gruptanCikar', data: { icerikId } });
    if (bilgi) await sayilariYenile();
    mesgulYap(false);
  };
  const cikarSor = useNonReactiveCallback((icerikId?: Sayi) => {
    if (mesgulMu.current) return mesajHata(bekleyiniz);
    setAlertModal({
      baslik: hesapBaglantisiniKes,
      bilgi: hesapBaglantisiniKesBilgi,
      onTamam: () => void cikar(icerikId),
    });
  });
  return { loading, gecisYap, cikarSor, sayilariYenile };
}
