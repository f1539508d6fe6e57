/*
 * Shows the select, date and record fields in the states a form can put them in: empty, filled,
 * required, limited and disabled. The fields get starting values but no change handlers, so
 * nothing chosen is kept here.
 */
import { InputIcerik } from '../forms/content/InputIcerik';
import { InputDateTime } from '../forms/date/InputDateTime';
import { InputDateV3 } from '../forms/date/InputDateV3';
import { InputGizlilik } from '../forms/select/InputGizlilik';
import { InputSelectV2 } from '../forms/select/InputSelectV2';

const ciltler = ['Ciltsiz', 'Karton kapak', 'Sert kapak'];
/**
 * The last entry is far longer than the others and is the one preselected below as diller[6]. An
 * entry inserted before it would shift that index to another language.
 */
const diller = [
  'Almanca',
  'Azerbaycanca',
  'Fransızca',
  'İngilizce',
  'İspanyolca',
  'Türkçe',
  'Yüzyıllardır konuşulmayan, yalnızca bir avuç yazıtta okunan eski bir dil',
];
/**
 * One record has a picture and two have none, and the last name is too long for a line. Three
 * records stay below the limit of 7, so there is room for four more.
 */
const yazarlar = [
  { id: 2, adi: 'Namık Kemal', resim: '/resimler/yazarlar/2.svg' },
  { id: 1, adi: 'Ömer Seyfettin' },
  { id: 9, adi: 'Adı bir satıra sığmayacak kadar uzun olan çok eski bir divan şairi' },
];

export const baslik = 'Selects, dates and records';

export default function Secimler() {
  return (
    <>
      <InputSelectV2 baslik="Cilt" required values={ciltler} placeholder="Cilt seçin" />
      <InputSelectV2 baslik="Dil" values={diller} value={diller[6]} bilgi="Kitabın dili" />
      <InputGizlilik />
      <InputSelectV2 baslik="Kapalı" values={ciltler} value="Ciltsiz" disabled />
      <InputDateV3 baslik="Ne zaman bitirdiniz?" value="05.03.2024" />
      <InputDateV3 baslik="Doğum tarihi" required value="31.12.2090" />
      <InputDateV3 baslik="Kapalı" disabled />
      <InputDateTime baslik="Yayın zamanı" value="05.03.2024 18:30" />
      <InputIcerik baslik="Yazarlar" turu="yazarlar" secili={yazarlar} bilgi="En çok 7" limit={7} />
      <InputIcerik baslik="Üye" turu="uyeler" limit={1} required />
      <InputIcerik baslik="Kapalı" turu="konular" value={12} disabled />
    </>
  );
}
