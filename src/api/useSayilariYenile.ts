/*
 * Asks the service for the app-wide counters and spreads the reply over the store. The request is
 * silent, and fields missing from the reply leave their values as they were, except for linked
 * accounts, which may be cleared. Two module-level numbers, shared by all callers, keep an older
 * reply from overwriting a newer one.
 */
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { emptyObject } from '../base/emptyObject';
import { nu } from '../base/nu';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { ApiCevabi } from '../records/ApiCevabi';
import { kutuphaneciBilgiButon, yonetimAcilSayilar } from '../state/genelSlice';
import { store } from '../state/store';
import { useSetCokluHesapListe } from '../state/useCokluHesapListe';
import { useDurum } from '../state/useDurum';
import { useSetTakiplerYeniVarMi } from '../state/useTakiplerYeniVarMi';
import { useApiGetObj } from './useApiGet';

export type SayilarCevabi = ApiCevabi & {
  yonetimAcilSayilar?: Record<string, unknown>;
  kutuphaneciButonBilgi?: string | Record<string, unknown>;
  takiplerYeniVarMi?: boolean;
  cokluHesapListe?: Record<string, unknown>;
  akisYeniVarMi?: boolean;
};

/**
 * The sum is added to the counts themselves: { a: 2, b: '3', c: null } is stored with
 * toplamBekleyen 5.
 */
const sayilariSakla = (sayilar: Record<string, unknown>) => {
  const toplamBekleyen = Object.values(sayilar).reduce<number>((toplam, d) => toplam + nu(d), 0);
  store.dispatch(yonetimAcilSayilar({ ...sayilar, toplamBekleyen }));
};
export const useSetYonetimAcilSayilar = () => sayilariSakla;
export const useGetYonetimAcilSayilar = () =>
  useDurum((durum) => durum.genelCevap.yonetimAcilSayilar);

// Several views ask, and replies may cross: what was asked last knows best.
let sorulan = 0;
/**
 * The highest number whose reply came without an error.
 */
let bilinen = 0;

/** Reads the counters that belong to no single screen. */
export function useSayilariYenile(debugAdi: string) {
  const apiGet = useApiGetObj();
  const setTakiplerYeniVarMi = useSetTakiplerYeniVarMi();
  const setCokluHesapListe = useSetCokluHesapListe();

  return useNonReactiveCallback(async (ek?: object): Promise<SayilarCevabi> => {
    const { beta } = derlemeBilgileri;
    sorulan++;
    // Kept per call, since sorulan may have grown by the time the reply is here.
    const sira = sorulan;
    const cevap = await apiGet<SayilarCevabi>({
      url: 'sayilariYenile',
      data: { ...(beta && { _debugAdi: debugAdi }), ...(!emptyObject(ek) && ek) },
      noMesaj: 1,
      noGirisPopup: true,
    });
    // If call 2 is answered first, bilinen is 2 and the reply to call 1 is returned but not
    // stored.
    if (sira < bilinen) return cevap;
    // A failed reply doesn't raise it, so an older good one can still be stored.
    if (!cevap.hata) bilinen = sira;
    if (cevap.yonetimAcilSayilar) sayilariSakla(cevap.yonetimAcilSayilar);
    if (cevap.kutuphaneciButonBilgi) {
      store.dispatch(kutuphaneciBilgiButon(cevap.kutuphaneciButonBilgi));
    }
    // Compared with undefined because false is an answer too.
    if (cevap.takiplerYeniVarMi !== undefined) setTakiplerYeniVarMi(cevap.takiplerYeniVarMi);
    // A lost connection doesn't unlink accounts.
    if (cevap.cokluHesapListe) setCokluHesapListe(cevap.cokluHesapListe);
    else if (!cevap.hata || cevap.hataTuru === 'oturum') setCokluHesapListe({});
    return cevap;
  });
}
