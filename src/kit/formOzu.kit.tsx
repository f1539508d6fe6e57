/*
 * Renders a whole form from one configuration object, with a column for each field type being
 * shown.
 */
import { FormOzu } from '../forms/fields/FormOzu';
import type { FormConfig } from '../forms/fields/formConfig';

/**
 * required is set for the form as a whole, and fiyat, bulusma, aciklama and acik set it to false
 * for themselves. kaynak is hidden and has no heading, but brings the value 'kit' with it.
 */
const config: FormConfig = {
  sayfa: 'ornekForm',
  required: true,
  sutunlar: {
    adi: { type: 'text', baslik: 'Grubun adı', placeholder: 'Kitap dostları', maxUzunluk: 40 },
    sinir: { type: 'number', baslik: 'Üye sınırı', placeholder: '25', bilgi: 'En çok 100 üye' },
    fiyat: { type: 'fiyat', baslik: 'Aylık katkı', required: false },
    dil: { type: 'select', baslik: 'Dil', values: ['Türkçe', 'İngilizce', 'Azerbaycanca'] },
    baslangic: { type: 'tarih', baslik: 'Kuruluş' },
    bulusma: { type: 'tarihSaat', baslik: 'İlk buluşma', required: false },
    aciklama: { type: 'text', baslik: 'Açıklama', cokluSatir: true, required: false },
    acik: { type: 'checkBox', baslik: 'Herkes katılabilsin', initialValue: '1', required: false },
    kaynak: { type: 'hidden', initialValue: 'kit' },
  },
};

export const baslik = 'Form of fields';

export default function FormOzuOrnegi() {
  return <FormOzu config={config} />;
}
