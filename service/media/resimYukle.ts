import { dosyaSakla } from '../dosyalar';
import { type Isleyici, tamAdres, type Yollar } from '../istek';

const resimAl: Isleyici = (istek) => {
  const [dosya] = istek.dosyalar;
  if (!dosya) return { hata: 1, hataMesaji: 'Resim yüklenemedi.' };
  const { id, yol } = dosyaSakla(dosya);
  return { resim: { id, url: tamAdres(istek, yol) } };
};

export const yollar: Yollar = { resimYukle: resimAl, mesajResimKaydet: resimAl };
