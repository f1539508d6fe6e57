/*
 * Holds the state behind confirming an address: one automatic mail, further ones on request, and
 * the submit of the code. The caller puts the typed code into `kodRef` and the field into
 * `alanRef`; `onayla` reads the first and focuses the second. `onayliMi` comes from the store, so
 * a successful submit shows there only through the refresh that follows it.
 */
import { useEffect, useRef, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { useApiPost } from '../../../api/useApiPost';
import { focusHooksInput } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMesaj } from '../../../state/message/useMesaj';
import { useUyeBilgileriYenile, useUyeSec } from '../../../state/useUyeBilgileri';

/** Confirms the member's address by the code that was sent to it. */
export function useEpostaOnayi() {
  const apiGet = useApiGetObj();
  const apiPost = useApiPost();
  const { mesajBilgi, mesajHata } = useMesaj();
  const ek = useEkMetin();
  const uyeYenile = useUyeBilgileriYenile();
  const hazirMi = useUyeSec(({ uye }) => !!uye._isLoadedAndDolu);
  const onayliMi = useUyeSec(({ uye }) => !!uye.epostaOnayi);
  const kodRef = useRef('');
  const alanRef = useRef<unknown>(null);
  // Running requests are kept twice: the ref changes at once and stops a second call before the
  // next draw, while the state redraws the buttons.
  const suren = useRef({ gonder: false, onayla: false });
  const [{ gonder: gonderiliyor, onayla: onaylaniyor }, setSuren] = useState(suren.current);
  const isaretle = (yeni: Partial<typeof suren.current>) => {
    suren.current = { ...suren.current, ...yeni };
    setSuren(suren.current);
  };

  /** `sessiz`: nobody has pressed anything. */
  const gonder = useNonReactiveCallback(async (sessiz = false) => {
    if (suren.current.gonder) return;
    isaretle({ gonder: true });
    const { hata } = await apiGet({
      url: 'onayEpostasiGonder',
      noMesaj: sessiz,
      noGirisPopup: sessiz,
    });
    // A silent send is silent about failure only; its success is announced like any other.
    if (!hata) mesajBilgi(ek('epostaTekrarGonderildi'));
    isaretle({ gonder: false });
  });
  // Decided once, when it is known whether the address is confirmed.
  const ilkGonderim = useRef(false);
  useEffect(() => {
    // The ref is set on the first run with loaded data, even if the address is confirmed by then.
    // One that becomes unconfirmed later gets no automatic mail until the next mount.
    if (!hazirMi || ilkGonderim.current) return;
    ilkGonderim.current = true;
    if (!onayliMi) void gonder(true);
  }, [hazirMi, onayliMi, gonder]);

  const onayla = useNonReactiveCallback(async () => {
    if (!kodRef.current) {
      mesajHata(ek('lutfenKoduYazin'));
      focusHooksInput(alanRef);
      return;
    }
    if (suren.current.onayla) return mesajHata(ek('lutfenBekleyiniz'));
    isaretle({ onayla: true });
    const { hata } = await apiPost('epostaOnayla', { kod: kodRef.current });
    if (!hata) mesajBilgi(ek('epostaOnaylandi'));
    // Without an answer it may be confirmed all the same.
    uyeYenile('eposta-onayi');
    // The refresh is not awaited, so the spinner may end before `onayliMi` changes.
    isaretle({ onayla: false });
  });
  return { onayliMi, gonderiliyor, onaylaniyor, gonder, onayla, kodRef, alanRef };
}
