/*
 * Runs the change as two submits. `adresiGonder` sends the new address and on success stores it as
 * `bekleyenAdres`, which moves the screen on to the code; `koduGonder` sends the code, refreshes
 * the counts and goes back. Typed values live in a ref that `yaz` fills and both submits read. The
 * waiting address is kept under the member's id, so that it outlives the app but not a regular
 * exit from the screen.
 */
import { type RefObject, useEffect, useRef, useState } from 'react';
import { useApiPost } from '../../../api/useApiPost';
import { useSayilariYenile } from '../../../api/useSayilariYenile';
import { focusHooksInput } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import { useLinkGeriGit } from '../../../links/useLinkGeriGit';
import { useMesaj } from '../../../state/message/useMesaj';
import { useUyeBilgileriYenile, useUyeId, useUyeSec } from '../../../state/useUyeBilgileri';
import { useEmailKadiKontrol } from '../login/useEmailKadiKontrol';

/**
 * Milliseconds between storing the waiting address and focusing the field for the code.
 */
const YENI_ALAN = 100;

/** Changes the member's address in two steps: the address, then the code sent to it. */
export function useYeniEposta() {
  const m = useCeviri('ayarlar');
  const apiPost = useApiPost();
  const { mesajBilgi, mesajHata } = useMesaj();
  const uyeYenile = useUyeBilgileriYenile();
  const sayilariYenile = useSayilariYenile('yeni-eposta');
  const geriGit = useLinkGeriGit();
  const ekranOnde = useEkranOnde();
  // With a confirmed address the password is required too; without one its field is not drawn and
  // its check is skipped.
  const sifreliMi = useUyeSec(({ uye }) => !!uye.epostaOnayi);
  const [uygunDegil, kontrolEt, , not, tekrarDene] = useEmailKadiKontrol();
  const yazilan = useRef({ yeniEposta: '', sifre: '', kod: '' });
  // The initialiser runs once, so the three ref objects stay the same from draw to draw.
  const [alanlar] = useState(() => ({
    yeniEposta: { current: null } as RefObject<unknown>,
    sifre: { current: null } as RefObject<unknown>,
    kod: { current: null } as RefObject<unknown>,
  }));
  // Whoever reads the code in the mail may find this app ended by the phone: it goes on with the code.
  const [bekleyenAdres, bekleyen] = useYaziTaslagi(`yeniEposta-${useUyeId()}`);
  // The cleanup runs when the screen is left and gives up the waiting step. An app ended by the
  // phone runs no cleanup, so the address is still there at the next start.
  useEffect(() => () => void bekleyen.bosalt(), [bekleyen]);
  const [gonderiyor, setGonderiyor] = useState(false);
  // One guard for both submits. A ref changes at once, unlike the state beside it, so two quick
  // presses cannot both get through.
  const mesgulMu = useRef(false);

  // True means that the field is empty and the caller has to stop; the member has then been told
  // and taken to the field.
  const eksik = (alan: keyof typeof alanlar, mesaj: string) => {
    if (yazilan.current[alan]) return false;
    mesajHata(mesaj);
    focusHooksInput(alanlar[alan]);
    return true;
  };
  const gonder = async (url: string, veri: object, basarili: () => void) => {
    if (mesgulMu.current) return mesajHata(m.yeni_eposta_hata_bekleyin);
    mesgulMu.current = true;
    setGonderiyor(true);
    const { hata } = await apiPost(url, veri);
    mesgulMu.current = false;
    setGonderiyor(false);
    // Without an answer the address may have changed all the same.
    uyeYenile('yeni-eposta');
    if (!hata) basarili();
  };

  const adresiGonder = useNonReactiveCallback(async () => {
    // The first hurdle alone is reported: the verdict on the address, then a missing address, then
    // a missing password.
    if (uygunDegil) {
      tekrarDene();
      return mesajHata(not || m.yeni_eposta_hata_eposta);
    }
    if (eksik('yeniEposta', m.yeni_eposta_hata_yeni_eposta)) return;
    if (sifreliMi && eksik('sifre', m.yeni_eposta_hata_sifre)) return;
    // Copied before the wait, so the address stored on success is the one that was sent.
    const { yeniEposta, sifre } = yazilan.current;
    await gonder('epostaDuzenle', { yeniEposta, sifre: sifreliMi ? sifre : '' }, () => {
      bekleyen.yaz(yeniEposta);
      mesajBilgi(m.yeni_eposta_basarili_kod);
      // The field of the code is drawn first.
      setTimeout(() => focusHooksInput(alanlar.kod), YENI_ALAN);
    });
  });
  const koduGonder = useNonReactiveCallback(async () => {
    if (eksik('kod', m.yeni_eposta_hata_kod)) return;
    await gonder('yeniEpostaOnayla', { kod: yazilan.current.kod }, () => {
      mesajBilgi(m.yeni_eposta_basarili);
      void sayilariYenile();
      // The reply may come after the member has moved on, and going back would then leave the
      // wrong screen.
      if (ekranOnde()) geriGit();
    });
  });
  // Called with a field's name it returns the handler for that field. The address alone goes on to
  // the check; password and code are merely stored.
  const yaz = (alan: keyof typeof alanlar) => (yazi: string) => {
    yazilan.current[alan] = yazi;
    if (alan === 'yeniEposta') kontrolEt(yazi);
  };
  return {
    bekleyenAdres,
    gonderiyor,
    sifreliMi,
    uygunDegil,
    not,
    alanlar,
    yaz,
    adresiGonder,
    koduGonder,
  };
}
