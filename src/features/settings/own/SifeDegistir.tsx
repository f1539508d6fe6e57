/*
 * Builds a form of the old password, the new one twice and a checkbox. useFormCaptchaEkle takes
 * the fields and gives back those to draw, together with `botMu`, which is shown each failed
 * submit. Success empties the password fields, while a failure marked `cevapsiz` leaves a note
 * under the form.
 */
import { useState } from 'react';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { FormV2 } from '../../../forms/columns/FormV2';
import { formCheckbox, formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useFormCaptchaEkle } from '../../../forms/columns/useFormCaptchaEkle';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMesaj } from '../../../state/message/useMesaj';
import { Kap } from '../../../ui/Kap';

const EN_KISA = 6;
/**
 * Spread over the form's values after a success: the three passwords are emptied, and the rest,
 * such as `cikisYap`, stays as it was.
 */
const bos = { eskiSifre: '', sifre: '', sifre2: '' };

/** Changes the member's password. */
export function SifeDegistir() {
  const m = useCeviri('okurlar');
  const ek = useEkMetin();
  const { mesajBilgi } = useMesaj();
  const [cevapsizMi, setCevapsizMi] = useState(false);
  const sifre = { secureTextEntry: true, required: true };
  const [sutunlar, botMu] = useFormCaptchaEkle({
    sutunlar: () => [
      formV2Sutun({ ...sifre, sutun: 'eskiSifre', baslik: ek('eskiSifreniz') }),
      formV2Sutun({ ...sifre, sutun: 'sifre', baslik: m.yeniSifreniz, minUzunluk: EN_KISA }),
      formV2Sutun({ ...sifre, sutun: 'sifre2', baslik: m.yeniSifrenizTekrar, minUzunluk: EN_KISA }),
      formV2Sutun({ ...formCheckbox(), sutun: 'cikisYap', baslik: m.herYerdenCikis }),
    ],
  });
  return (
    <Kap className="pt-4">
      <FormV2
        noKapsayici
        sutunlar={sutunlar}
        submitUrl="sifreDegistir"
        submitYazi={ek('guncelle')}
        ekKontrolHataVarMi={({ veriler }) => {
          // `abcdef` against `abcdeg` shows the message and returns true, which stops the submit.
          // Two equal entries pass; their length is the business of `minUzunluk`.
          if (veriler.sifre === veriler.sifre2) return false;
          mesajBilgi(m.sifreAyniDegil);
          return true;
        }}
        onSubmitHata={(sonuc) => {
          botMu(sonuc);
          // Once set, the note outlasts later failures of another kind; only a success takes it
          // away.
          if (sonuc.sonuclar.cevapsiz) setCevapsizMi(true);
        }}
        onSubmitBasarili={({ veriler, setVeriler }) => {
          mesajBilgi(ek('sifrenizGuncellendi'));
          setVeriler({ ...veriler, ...bos });
          setCevapsizMi(false);
        }}
      />
      {cevapsizMi && (
        <Kap className="ph-4 pb-4">
          <CevapsizNotu metin="sifreCevapsiz" />
        </Kap>
      )}
    </Kap>
  );
}
