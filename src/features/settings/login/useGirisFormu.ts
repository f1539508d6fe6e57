/*
 * Keeps the state of the login form and carries a login through. A press or the Enter key leads to
 * gonder, which checks the fields, posts them and sorts the reply: a captcha demand, a refusal, a
 * session code or a closed account. Refs hold what must be current at once, state holds what has
 * to be drawn.
 */
import { useRef, useState } from 'react';
import { useApiFull } from '../../../api/useApiPost';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { gizle } from '../../../base/log/gizle';
import { useLogV2 } from '../../../base/log/useLogV2';
import { focusHooksInput } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { useMesajBilgi } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useHesapGirisYap } from '../useHesapGirisYap';

/**
 * A session code signs the reader in; the other code belongs to a closed account and can open it
 * again.
 */
type GirisCevabi = ApiCevabi & { oturumkodu?: string; hesapAcmaKodu?: string };

/** Holds, checks and sends what the login form asks for. */
export function useGirisFormu() {
  const m = useCeviri('okurlar');
  const { bekleyiniz, robotOlmadiginizOnaylayin } = useCeviri('ortak');
  const baglantidaHata = useEkMetin()('baglantidaHata');
  const { apiGet, apiPost } = useApiFull();
  const mesajBilgi = useMesajBilgi();
  const setAlertModal = useSetAlertModal();
  const girisYap = useHesapGirisYap();
  const ekranOnde = useEkranOnde();
  const { log } = useLogV2('GirisYapFor2m');
  const [kadi, setKadi] = useState('');
  const [sifre, setSifre] = useState('');
  const [loading, setLoading] = useState(false);
  const [captchaMi, setCaptchaMi] = useState(false);
  // Stands beside loading because state changes only with the next render: a second press before
  // that already finds the ref set.
  const mesgulMu = useRef(false);
  const captcha = useRef('');
  const kadiRef = useRef<unknown>(null);
  const sifreRef = useRef<unknown>(null);

  const mesgulYap = (mesgul: boolean) => {
    mesgulMu.current = mesgul;
    setLoading(mesgul);
  };
  // The account is reopened only after the reader confirms; the code from the login reply is what
  // the request carries.
  const hesabiAc = (kod: string) =>
    setAlertModal({
      baslik: m.hesapKapaliBaslik,
      bilgi: m.hesapKapaliBilgi,
      onTamam: () => {
        mesajBilgi(m.hesapAciliyor);
        void apiGet('hesapAc', { kod });
      },
    });
  // The order matters: a running request comes first, then user name, password and, once asked
  // for, the captcha.
  const sorunBul = () => {
    if (mesgulMu.current) return bekleyiniz;
    if (!kadi) return m.girisKadiRequired;
    if (!sifre) return m.sifreRequired;
    return captchaMi && !captcha.current ? robotOlmadiginizOnaylayin : undefined;
  };

  const gonder = useNonReactiveCallback(async () => {
    const sorun = sorunBul();
    if (sorun) return mesajBilgi(sorun);
    mesgulYap(true);
    // The captcha is added only after the service has demanded one; spreading false adds nothing.
    const veri = { kadi, sifre, ...(captchaMi && { captcha: captcha.current }) };
    const cevap = await apiPost<GirisCevabi>('girisYap', veri);
    log(gizle(cevap));
    mesgulYap(false);
    // The old token is dropped, so the next press is held back until a new one arrives. Returning
    // here keeps the typed password, so the reader only has to solve the captcha.
    if (cevap.hataTuru === 'bot') {
      captcha.current = '';
      setCaptchaMi(true);
      return mesajBilgi(robotOlmadiginizOnaylayin);
    }
    // Without an answer, or with a fault of the service's, nobody has judged the password.
    const yargisiz = cevap.cevapsiz || cevap.hataMesaji === baglantidaHata;
    // Any other answered login clears the password field, a successful one too; beta builds keep
    // it.
    if (!derlemeBilgileri.beta && !yargisiz) setSifre('');
    // A refusal puts the focus back on the password. The closed-account question is asked only if
    // this screen is still in front, as the reader may have moved on during the request.
    if (!cevap.bilgi) focusHooksInput(sifreRef);
    else if (cevap.oturumkodu) void girisYap({ kod: cevap.oturumkodu });
    else if (cevap.hesapAcmaKodu && ekranOnde()) hesabiAc(cevap.hesapAcmaKodu);
  });

  // Enter on the user name moves to an empty password, or sends if both are filled.
  const kadiEnter = () => {
    if (!kadi) return;
    if (sifre) void gonder();
    else focusHooksInput(sifreRef);
  };
  // Enter on the password goes back to a missing user name first.
  const sifreEnter = () => {
    if (!kadi) focusHooksInput(kadiRef);
    else if (sifre) void gonder();
  };
  const captchaDegisti = useNonReactiveCallback((jeton: string) => {
    captcha.current = jeton;
  });
  // The first two entries are meant to be spread onto their inputs, refs included, since the focus
  // calls above depend on them.
  return {
    kadi: {
      value: kadi,
      onChangeText: setKadi,
      onSubmitEditing: kadiEnter,
      inputFieldRef: kadiRef,
    },
    sifre: {
      value: sifre,
      onChangeText: setSifre,
      onSubmitEditing: sifreEnter,
      inputFieldRef: sifreRef,
    },
    doluMu: !!kadi && !!sifre,
    loading,
    captchaMi,
    captchaDegisti,
    gonder,
  };
}
