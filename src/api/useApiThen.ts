/*
 * Takes a reply that has already arrived, shows the reader whatever message it carries and hands
 * it back. A reply with neither `hata` nor `bilgi` comes back as a new failure record, so callers
 * must go on with the returned value and not with the `res` they passed in. Other replies come
 * back as they are, after at most one toast or sheet.
 */
import { consoleLog } from '../base/log/consoleLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useCeviri } from '../lang/useCeviri';
import { useEkMetin } from '../lang/useEkMetin';
import { generateLink } from '../links/generateLink';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useMesaj } from '../state/message/useMesaj';
import { useSetAlertModal } from '../state/message/useSetAlertModal';
import { store } from '../state/store';
import { cevapMi } from './cevapMi';
import { redMetni } from './redMetni';

type ThenIstegi = {
  res: unknown;
  url: string;
  debug?: unknown;
  /** Nobody asked for the request: it opens no sheet. */
  noGirisPopup?: boolean;
  /**
   * Silences the toasts only; the sheets depend on `noGirisPopup`.
   */
  noMesaj?: boolean | number;
};

/**
 * Built once at module load, outside React, so it dispatches through the store itself and gets
 * empty functions for `setParams` and `cacheKaydet`.
 */
const girisSayfasi = generateLink({
  sayfa: 'giris-yap',
  native: { setParams: () => {} },
  cacheKaydet: () => {},
  dispatch: store.dispatch,
});

/** Tells the reader what a reply of the older roads says, and turns one that says nothing into a failure. */
export function useApiThen() {
  const { mesajBilgi, mesajHata } = useMesaj();
  const setAlertModal = useSetAlertModal();
  const { girisYapiniz, girisYapmanizGerek, girisYap, yaziBuyut } = useCeviri('ortak');
  const bosCevapMesaji = useEkMetin()('sunucuHatasi');

  return useNonReactiveCallback(
    <C extends ApiCevabi>({ res, url, noGirisPopup = false, noMesaj }: ThenIstegi): C => {
      if (res === null) throw new Error('Empty reply');
      const cevap = res as C;
      if (!cevap.hata) {
        if (!cevap.bilgi) {
          consoleLog('bilgi yok❌', url, cevap);
          if (!noMesaj) mesajHata(bosCevapMesaji);
          // `cevapsiz` is added only when `cevapMi` rejects the body, which keeps a body that is
          // no reply apart from a reply that merely says nothing.
          return {
            hata: 1,
            hataMesaji: bosCevapMesaji,
            ...(!cevapMi(res) && { cevapsiz: 1 }),
          } as C;
        }
        if (cevap.bilgiMesaji && !noMesaj) mesajBilgi(cevap.bilgiMesaji);
      } else if (cevap.hataTuru === 'oturum') {
        if (!noGirisPopup) {
          setAlertModal({
            baslik: girisYapiniz,
            bilgi: cevap.hataMesaji || girisYapmanizGerek,
            tamamYazisi: yaziBuyut(girisYap),
            onTamam: girisSayfasi.onPress,
          });
        }
      } else if (cevap.alertMesaji && !cevap.hataMesaji) {
        // Reached only without a `hataMesaji`: a refusal that carries both texts goes to the toast
        // below.
        if (!noGirisPopup) setAlertModal({ baslik: cevap.alertBaslik, bilgi: cevap.alertMesaji });
      } else if (!noMesaj) {
        mesajHata(redMetni(cevap, bosCevapMesaji));
      }
      return cevap;
    },
  );
}
