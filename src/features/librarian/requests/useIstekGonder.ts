/*
 * Reads the service's notice for a kind of request, keeps the form's draft and sends it. The
 * notice is asked for on mount, and until it has come `taslak` is withheld, so the page waits.
 */
import { useEffect, useState } from 'react';
import { useApiFull } from '../../../api/useApiPost';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useTaslak } from '../../../forms/useTaslak';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import type { IstekFormu } from './istekFormu';

type Aciklama = ApiCevabi & { mesaj?: string };

/** Holds and sends a reader's request to the librarians. */
export function useIstekGonder(ilk: IstekFormu) {
  const { turId, icerikId, tabloId } = ilk;
  const { lutfenBekleyiniz } = useCeviri('ortak');
  const ek = useEkMetin();
  const { apiGet, apiPost } = useApiFull();
  const mesajHata = useMesajHata();
  const uyeYenile = useUyeBilgileriYenile();
  // All three ids are in the key, so 'istek-1-50-0' and 'istek-2-50-0' are separate drafts about
  // the same content.
  const taslak = useTaslak<IstekFormu>(`istek-${turId}-${icerikId}-${tabloId}`, true);
  const [cevap, setCevap] = useState<Aciklama>();
  const [gonderildiMi, setGonderildiMi] = useState(false);
  const mesaj: string | false = cevap?.mesaj || false;

  const aciklamaCek = useNonReactiveCallback(async () => {
    // Clearing the answer first puts the page back to loading on a retry, as both `hataliMi` and
    // `taslak` hang on it.
    setCevap(undefined);
    setCevap(await apiGet<Aciklama>('istekAciklama', { turId }));
  });
  useEffect(() => void aciklamaCek(), [aciklamaCek]);

  const gonder = useNonReactiveCallback(async () => {
    // Later spreads win: the draft's words cover the empty ones in `ilk`.
    const form = { ...ilk, ...taslak?.oku().degerler, mesaj };
    if (!form.aciklama) return mesajHata(ek('aciklamaYaziniz'));
    const sonuc = await taslak?.gonder(() => apiPost('istekEkle', form));
    if (!sonuc) return mesajHata(`${lutfenBekleyiniz}.`);
    if (sonuc.hata) return;
    setGonderildiMi(true);
    uyeYenile('istek-gonder');
  });
  return {
    taslak: cevap && taslak,
    mesaj,
    hataliMi: !!cevap?.hata,
    gonderildiMi,
    gonder,
    yenidenDene: () => void aciklamaCek(),
  };
}
