/*
 * Shows the form for the member's personal details and ties it to a draft. The draft wraps the
 * columns, hears when the form has its data and takes part in sending, so these three hooks into
 * `FormV2` belong together. After a successful save the new reader is published, the signed-in
 * member's data is refreshed and the page goes back.
 */
import { useSetDataDegisim } from '../../../../api/useSetDataDegisim';
import { keyler } from '../../../../base/config/keyler';
import { FormV2 } from '../../../../forms/columns/FormV2';
import { formV2Sutun } from '../../../../forms/columns/formV2Sutun';
import { TaslakBilgisi } from '../../../../forms/columns/TaslakBilgisi';
import { useFormTaslagi } from '../../../../forms/columns/useFormTaslagi';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useEkranOnde } from '../../../../links/page/useEkranOnde';
import { useLinkGeriGit } from '../../../../links/useLinkGeriGit';
import { useMesajHata } from '../../../../state/message/useMesaj';
import { useUyeBilgileriYenile } from '../../../../state/useUyeBilgileri';
import type { DuzenlenenOkur } from './duzenlenenOkur';

// The service knows the answers by their Turkish texts.
const SECILMEDI = 'Cinsiyetinizi seçin';

type Props = { okur: DuzenlenenOkur; soruldu: number };

/** What members tell about themselves. */
export function ProfilDuzenleBilgiler({ okur, soruldu }: Props) {
  const m = useCeviri('okurlar');
  const ek = useEkMetin();
  const mesajHata = useMesajHata();
  const degisimYayinla = useSetDataDegisim();
  const uyeYenile = useUyeBilgileriYenile();
  const geriGit = useLinkGeriGit();
  const ekranOnde = useEkranOnde();
  // `soruldu` is when the data in `okur` was asked for, not when it arrived, and it travels with
  // the draft so that the two can be put in order.
  const taslak = useFormTaslagi('profilFormu', false, soruldu);
  const istegeBagli = { placeholder: ek('istegeBagli') };
  // A function, so the columns are built when the form asks for them and pass through
  // `sutunlariIzle` on the way.
  const sutunlar = () => [
    formV2Sutun({ sutun: 'adi', baslik: m.adiBaslik, required: m.adiRequired }),
    formV2Sutun({
      sutun: 'cinsiyet',
      baslik: m.cinsiyetiniz,
      required: ek('cinsiyetBelirtin'),
      type: 'select',
      values: [
        { label: m.cinsiyetiniziSecin, value: SECILMEDI },
        { label: m.kadin, value: 'Kadın' },
        { label: m.erkek, value: 'Erkek' },
      ],
    }),
    formV2Sutun({ sutun: 'dogumyeri', baslik: ek('dogumYeriniz'), ...istegeBagli }),
    formV2Sutun({
      sutun: 'dogumtarihi',
      baslik: m.dogumTarihiniz,
      required: true,
      type: 'dateV3',
      minDate: '01.01.1900',
      maxDate: '01.01.2012',
    }),
    formV2Sutun({ sutun: 'okul', baslik: ek('egitiminiz'), ...istegeBagli }),
    formV2Sutun({ sutun: 'meslek', baslik: ek('mesleginiz'), ...istegeBagli }),
    formV2Sutun({ sutun: 'sehir', baslik: ek('yasadiginizYer'), ...istegeBagli }),
    formV2Sutun({
      sutun: 'bilgi',
      baslik: ek('biyografiniz'),
      placeholder: ek('biyografiSorusu'),
      cokluSatir: true,
      maxUzunluk: 250,
    }),
  ];
  // The form takes its starting values when it mounts, so it waits here until the draft has been
  // looked up.
  if (!taslak.hazirMi) return null;
  // `taslak.surum` is the key of the form: when it changes, React drops the old form with its
  // field state and mounts a new one.
  return (
    <>
      {taslak.geriGeldiMi && <TaslakBilgisi onTemizle={taslak.temizle} />}
      <FormV2
        key={taslak.surum}
        noKapsayici
        sutunlar={() => taslak.sutunlariIzle(sutunlar())}
        onBilgiCekildi={taslak.onBilgiCekildi}
        gonder={taslak.gonder}
        defaultBilgiler={okur}
        submitUrl="profilDuzenle"
        submitYazi={ek('profilimiGuncelle')}
        ekKontrolHataVarMi={({ veriler: { cinsiyet } }) => {
          // The prompt option is itself a non-empty text, so a test for emptiness alone would let
          // it through. 'Kadın' returns false and the form goes on; an empty answer or `SECILMEDI`
          // shows the message and returns true, which stops it.
          if (cinsiyet && cinsiyet !== SECILMEDI) return false;
          mesajHata(`${ek('cinsiyetBelirtin')}.`);
          return true;
        }}
        onSubmitBasarili={({ sonuclar, formAcikMi }) => {
          // A reply without `okur` publishes nothing and leaves the page open.
          if (!sonuclar.okur) return;
          // The reply need not hold all that a profile shows: open ones load anew.
          degisimYayinla('okur', { ...sonuclar.okur, [keyler.okurIcerikYenileKey]: Date.now() });
          uyeYenile('profilDuzenle');
          // The reply may come after the member has moved on. Going back needs both the form still
          // open and this screen in front; otherwise it would close some other page.
          if (formAcikMi && ekranOnde()) geriGit();
        }}
      />
    </>
  );
}
