/*
 * Opens an account from one form and signs its owner in. While the reader types, two
 * useEmailKadiKontrol hooks ask whether the address and the user name are free. On submit
 * sorunVarMi has its say on top of the form's own rules. A success goes to kaydoldu and a failure
 * to kaydolmadi; both may end in girisYap with a session code.
 */
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { FormV2 } from '../../../forms/columns/FormV2';
import type { FormV2Props, SubmitSonucu } from '../../../forms/columns/formV2Props';
import { formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGirisYap } from '../../../links/useLinkGirisYap';
import { useMesajHata } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { useHesapGirisYap } from '../useHesapGirisYap';
import { useEmailKadiKontrol } from './useEmailKadiKontrol';
import { useGirisSartlar } from './useGirisSartlar';
import { useSifreDene } from './useSifreDene';

/**
 * Goes to both password fields as their minimum length.
 */
const EN_KISA_SIFRE = 6;
// The store doesn't allow these two questions there.
const { iosP } = platformBilgileri;
/**
 * The two flags are opposites, so a question that is hidden on iOS is never demanded there. The
 * gender check in sorunVarMi makes the same exception.
 */
const sorulmaz = { hidden: iosP, required: !iosP };

/**
 * Opens an account. Most refusals show while the reader types. What was typed goes with the page: the next visitor on
 * this phone may be somebody else.
 */
export function KaydolForm() {
  const m = useCeviri('okurlar');
  const mesajHata = useMesajHata();
  const sifreDene = useSifreDene();
  const girisYap = useHesapGirisYap();
  const girisLinki = useLinkGirisYap();
  const sartlar = useGirisSartlar(false);
  // Each hook starts out refused and without a note, so an address nobody has checked yet holds
  // the form back. The skipped third value tells that a check is running.
  const [emailHata, emailDegisti, , emailNot, emailTekrar] = useEmailKadiKontrol();
  const [kadiHata, kadiDegisti, , kadiNot, kadiTekrar] = useEmailKadiKontrol({ kadi: true });
  // The first entry is the prompt, not an answer; sorunVarMi treats it like an empty choice.
  const cinsiyetler = [m.cinsiyetiniziSecin, m.kadin, m.erkek];
  const sifre = {
    secureTextEntry: true,
    placeholder: m.yeniSifrePlaceholder,
    required: true,
    minUzunluk: EN_KISA_SIFRE,
  };

  // True holds the form back. The checks stop at the first problem, so the reader gets one message
  // at a time: gender, address, user name, then the two passwords.
  const sorunVarMi: FormV2Props['ekKontrolHataVarMi'] = ({ veriler, focusSutun }) => {
    const { cinsiyet, sifre: ilk, sifre2 } = veriler;
    // Shows the message, moves the focus if a column is named, and returns true so that callers
    // can return it directly.
    const sorun = (mesaj: string, sutun?: string) => {
      mesajHata(mesaj);
      if (sutun) focusSutun(sutun);
      return true;
    };
    if (!iosP && (!cinsiyet || cinsiyet === m.cinsiyetiniziSecin)) {
      return sorun(m.lutfenCinsiyetinizi);
    }
    // The new check does not rescue this press, which is still refused; its result counts for the
    // next one. So a check that failed for want of a connection can clear without the field being
    // edited. The fallback text serves a field that has no note yet.
    if (emailHata) {
      emailTekrar();
      return sorun(emailNot || m.lutfenBirEposta, 'email');
    }
    if (kadiHata) {
      kadiTekrar();
      return sorun(kadiNot || m.lutfenKullaniciAdi, 'kadi');
    }
    return ilk === sifre2 ? false : sorun(m.sifrelerAyniDegil, 'sifre');
  };
  // The password is blanked before the sign-in starts. A reply without a session code signs nobody
  // in.
  const kaydoldu = ({ sonuclar, veriler, setVeriler }: SubmitSonucu) => {
    setVeriler({ ...veriler, sifre: '' });
    const { oturumkodu } = sonuclar as { oturumkodu?: string };
    if (oturumkodu) void girisYap({ kod: oturumkodu });
  };
  // sifreDene gives a code only if an answer for this user name was lost and the password now
  // signs in. Example: the first reply is lost but the account was made; the login that follows
  // returns its code, and the reader is in. An ordinary refusal yields undefined and stops here.
  const kaydolmadi = async ({ sonuclar, veriler }: SubmitSonucu) => {
    const kod = await sifreDene(sonuclar, { kadi: veriler.kadi, sifre: veriler.sifre });
    if (kod) void girisYap({ kod });
  };

  // The sutun names are the keys of veriler, so renaming sifre2 or cinsiyet here means changing
  // sorunVarMi too.
  return (
    <CrossContentBase contentClassName="items-center pt-4">
      <Kap className="w-full max-w-100">
        <FormV2
          noKapsayici
          submitUrl="kaydol"
          submitYazi={m.KAYDOL}
          ekKontrolHataVarMi={sorunVarMi}
          onSubmitBasarili={kaydoldu}
          onSubmitHata={(sonuc) => void kaydolmadi(sonuc)}
          sutunlar={() => [
            formV2Sutun({
              sutun: 'adi',
              baslik: m.adiBaslik,
              required: m.adiRequired,
              autoFocus: true,
            }),
            formV2Sutun({
              sutun: 'email',
              baslik: m.emailBaslik,
              required: m.emailRequired,
              autoCapitalize: 'none',
              onChangeText: emailDegisti,
              bilgi: emailNot,
              bilgiTuru: emailHata ? 'hata' : 'bilgi',
            }),
            formV2Sutun({
              sutun: 'kadi',
              baslik: m.kadiBaslik,
              required: m.kadiRequired,
              autoCapitalize: 'none',
              onChangeText: kadiDegisti,
              bilgi: kadiNot,
              bilgiTuru: kadiHata ? 'hata' : 'bilgi',
            }),
            formV2Sutun({ ...sifre, sutun: 'sifre', baslik: m.sifreBaslik }),
            formV2Sutun({ ...sifre, sutun: 'sifre2', baslik: m.sifre2Baslik }),
            formV2Sutun({
              ...sorulmaz,
              sutun: 'cinsiyet',
              type: 'select',
              baslik: m.cinsiyetiniz,
              values: cinsiyetler,
            }),
            formV2Sutun({
              ...sorulmaz,
              sutun: 'dogumtarihi',
              type: 'dateV3',
              baslik: m.dogumTarihiniz,
              minDate: '01.01.1900',
              maxDate: '01.01.2012',
            }),
            formV2Sutun({ component: () => sartlar }),
          ]}
        />
        <Buton variant="text" className="self-center" onPress={girisLinki()}>
          {m.hesapGiris}
        </Buton>
      </Kap>
    </CrossContentBase>
  );
}
