/*
 * Moves the session to another linked account or takes an account out of the group, both by server
 * calls run under one operation name. Sharing the name is what makes the two exclude each other. A
 * switch asks the server for a session code, signs in with it and then holds a local flag a little
 * longer. Removal asks the reader first and refreshes the counts after a successful answer.
 */
import { useState } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useSayilariYenile } from '../../../api/useSayilariYenile';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useHesapGirisYap } from '../useHesapGirisYap';

/** The app is being rebuilt for the other account meanwhile. */
const GECIS_SURESI = 1000;
/** Under way whether the accounts are still on the screen or not. */
const ISLEM = 'hesapIslemi';

/** Switches to a linked account, or unlinks it; one at a time. */
export function useHesapIslemleri() {
  const { hesapBaglantisiniKes, hesapBaglantisiniKesBilgi } = useCeviri('okurlar');
  const { bekleyiniz } = useCeviri('ortak');
  const apiGet = useApiV2Get();
  const girisYap = useHesapGirisYap();
  const sayilariYenile = useSayilariYenile('coklu-hesap');
  const mesajHata = useMesajHata();
  const setAlertModal = useSetAlertModal();
  // Read for drawing, so that loading follows the operation.
  const gidiyorMu = !!useGiden(ISLEM);
  const [kuruluyorMu, setKuruluyorMu] = useState(false);
  // Asks gidenVarMi at the moment of the press, since gidiyorMu holds what the last drawing saw.
  const mesgulMu = () => kuruluyorMu || gidenVarMi(ISLEM);

  const gecis = async (icerikId?: Sayi) => {
    const { bilgi, oturumkodu } = await apiGet<ApiCevabi & { oturumkodu?: string }>({
      url: 'hesap/coklu/gecisYap',
      data: { icerikId },
    });
    // Without both fields there is nothing to sign in with, so the current session stays and the
    // busy flag is not raised.
    if (!bilgi || !oturumkodu) return;
    setKuruluyorMu(true);
    await girisYap({ kod: oturumkodu });
    // The operation ends once this timer is set, so for the next 1000 ms the flag alone keeps
    // loading true and turns presses away.
    setTimeout(() => setKuruluyorMu(false), GECIS_SURESI);
  };
  const gecisYap = useNonReactiveCallback(async (icerikId?: Sayi) => {
    if (mesgulMu()) return mesajHata(bekleyiniz);
    await gidenIslem(ISLEM, true, () => gecis(icerikId));
  });
  const cikar = async (icerikId?: Sayi) => {
    const { bilgi } = await apiGet({ url: 'hesap/coklu/gruptanCikar', data: { icerikId } });
    // The counts are fetched again only after a removal the server confirmed.
    if (bilgi) await sayilariYenile();
  };
  // Nothing is sent here; the request waits in onTamam until the reader agrees.
  const cikarSor = useNonReactiveCallback((icerikId?: Sayi) => {
    if (mesgulMu()) return mesajHata(bekleyiniz);
    setAlertModal({
      baslik: hesapBaglantisiniKes,
      bilgi: hesapBaglantisiniKesBilgi,
      onTamam: () => void gidenIslem(ISLEM, true, () => cikar(icerikId)),
    });
  });
  return { loading: gidiyorMu || kuruluyorMu, gecisYap, cikarSor, sayilariYenile };
}
