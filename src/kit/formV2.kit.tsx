/*
 * Builds a form from a list of column definitions. The list passes through useFormCaptchaEkle
 * first, and FormV2 receives the columns that the hook returns rather than the original ones.
 */
import { Bilgi } from '../forms/columns/Bilgi';
import { FormV2 } from '../forms/columns/FormV2';
import { formCheckbox, formSatirMin, formV2Sutun } from '../forms/columns/formV2Sutun';
import { useFormCaptchaEkle } from '../forms/columns/useFormCaptchaEkle';

/**
 * Two columns of 48% take 96% of a row, which leaves 4% for the space between city and country.
 */
const yari = { width: '48%' } as const;
const ulkeler = ['Türkiye', 'Azerbaycan', 'Birleşik Krallık'];
/**
 * A function, so a call yields fresh column objects. In the last entry formCheckbox() is spread
 * second, so its keys win over those of formSatirMin.
 */
const tumSutunlar = () => [
  formSatirMin({ sutun: 'adi', baslik: 'Ad', required: true }),
  formV2Sutun({ sutun: 'sehir', baslik: 'Şehir', baseStyle: yari, placeholder: 'İzmir' }),
  formV2Sutun({ sutun: 'ulke', baslik: 'Ülke', baseStyle: yari, type: 'select', values: ulkeler }),
  formV2Sutun({ sutun: 'dogum', baslik: 'Doğum tarihi', type: 'dateV3', required: true }),
  formV2Sutun({ sutun: 'tur', baslik: 'Sevdiği türler', type: 'icerikSec', turu: 'kitapTurleri' }),
  formV2Sutun({ sutun: 'hakkinda', baslik: 'Hakkında', cokluSatir: true, maxUzunluk: 250 }),
  formV2Sutun({ sutun: 'hedef', baslik: 'Yıllık hedef', sayi: true, bilgi: 'Kaç kitap?' }),
  { ...formSatirMin({ sutun: 'haber', baslik: 'Haberler e-postayla gelsin' }), ...formCheckbox() },
];

export const baslik = 'Form of columns';

export default function FormV2Ornegi() {
  // The hook gets the function itself, not its result. Both returned values belong to the same
  // FormV2.
  const [sutunlar, onSubmitHata] = useFormCaptchaEkle({ sutunlar: tumSutunlar });
  return (
    <>
      <Bilgi>Bilgileriniz profilinizde görünür.</Bilgi>
      <FormV2
        noKapsayici
        sutunlar={sutunlar}
        bilgiUrl="ornekForm/bilgi"
        submitUrl="ornekForm"
        onSubmitHata={onSubmitHata}
      />
    </>
  );
}
