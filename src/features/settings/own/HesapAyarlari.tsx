/*
 * Draws the address block, a form that changes the user name, and links to the screens that close
 * or delete the account. The name is checked while it is typed, and the verdict both colours the
 * note under the field and stops the submit. After a successful submit the member's data is
 * refreshed, and the new name comes back through the store.
 */
import { FormV2 } from '../../../forms/columns/FormV2';
import { formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHesapAyarlari } from '../../../links/useLinkHesapAyarlari';
import { useMesajHata } from '../../../state/message/useMesaj';
import {
  useUyeBilgileriYenile,
  useUyeDurum,
  useUyeSec,
  useZiyaretciMi,
} from '../../../state/useUyeBilgileri';
import { IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { BaslikV2 } from '../../../ui/page/BaslikV2';
import { UyeBekleniyor } from '../../../ui/page/UyeBekleniyor';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { useEmailKadiKontrol } from '../login/useEmailKadiKontrol';
import { EpostaAyarlari } from './EpostaAyarlari';

function Ayarlar() {
  const { hesapAyarlari: m } = useCeviri('okurlar');
  // Also the `key` of the form below: when the store brings another name, a new form is mounted
  // that starts from it and drops whatever was typed in the old one.
  const kadi = useUyeSec(({ uye }) => uye.kadi);
  const uyeYenile = useUyeBilgileriYenile();
  const mesajHata = useMesajHata();
  const link = useLinkHesapAyarlari();
  const [uygunDegil, kontrolEt, , not, tekrarDene] = useEmailKadiKontrol({ kadi: true });
  return (
    <Kap className="pb-4">
      <EpostaAyarlari />
      <Kap className="border-t border-cizgi mt-4">
        <BaslikV2>{m.kullaniciAdi}</BaslikV2>
      </Kap>
      <FormV2
        key={kadi}
        noKapsayici
        submitUrl="ayarlarKadiDuzenle"
        submitYazi={m.kullaniciAdiniGuncelle}
        sutunlar={() => [
          formV2Sutun({
            sutun: 'kadi',
            placeholder: m.kullaniciAdiniz,
            defaultValue: kadi,
            required: m.lutfenKullaniciAdiYazin,
            autoCapitalize: 'none',
            bilgi: not,
            bilgiTuru: uygunDegil ? 'hata' : 'bilgi',
            onChangeText: kontrolEt,
          }),
        ]}
        ekKontrolHataVarMi={() => {
          // True holds the submit back. The message is the check's own note, or a general one if
          // there is none. `tekrarDene` is called here because otherwise only typing reaches the
          // check.
          if (uygunDegil) {
            mesajHata(not || m.lutfenKullaniciAdiYazin2);
            tekrarDene();
          }
          return uygunDegil;
        }}
        onSubmitBasarili={() => uyeYenile('kadi')}
      />
      <Kap className="mt-4">
        <AcilirMenuItem
          title={m.hesabimiDondur}
          SagIkon={IkonSag}
          onPress={link({ bolum: 'kapat' })}
        />
        <AcilirMenuItem
          title={m.hesabimiKaliciOlarakSil}
          SagIkon={IkonSag}
          onPress={link({ bolum: 'sil' })}
        />
      </Kap>
    </Kap>
  );
}

/** The member's address and user name, and the ways to end the account. */
export function HesapAyarlari() {
  const uyeMi = useUyeDurum();
  const ziyaretciMi = useZiyaretciMi();
  // A visitor gets the settings as well as a member does; the waiting page is left for the case
  // that neither is true.
  return uyeMi || ziyaretciMi ? <Ayarlar /> : <UyeBekleniyor />;
}
