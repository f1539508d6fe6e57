/*
 * Stores an uploaded picture and attaches it to the record that r_turu and r_id name. Finding that
 * record is left to sahibi, and resimAl then sets its picture or, for a member, the cover. Both
 * routes use the same handler.
 */
import { kitapBul, yazarlar } from '../books/kitaplar';
import { dosyaSakla } from '../dosyalar';
import { konular } from '../feed/konular';
import { hatali, type Isleyici, type Istek, tamAdres, type Yollar } from '../istek';
import { hikayeBul } from '../stories/hikayeler';

/** The record that shows a picture, by the kind that the app names. Photos of posts and messages belong to none yet. */
function sahibi({ uye, alanlar: { r_turu, r_id } }: Istek): { resim: string } | undefined {
  const id = Number(r_id);
  if (r_turu === 'kitaplar') return kitapBul(id);
  if (r_turu === 'yazarlar') return yazarlar().find((yazar) => yazar.id === id);
  if (r_turu === 'konular') return konular().find((konu) => konu.id === id);
  if (r_turu === 'hikayeler') {
    const hikaye = hikayeBul(id);
    // A story is handed out only to the member who wrote it. For others the result is undefined,
    // so the story keeps its picture.
    return hikaye?.uyeId === uye?.id ? hikaye : undefined;
  }
  return r_turu === 'uyeler' && uye?.id === id ? uye : undefined;
}

const resimAl: Isleyici = (istek) => {
  const [dosya] = istek.dosyalar;
  if (!dosya)
    return hatali(
      istek,
      'Resim yüklenemedi.',
      'The picture could not be uploaded.',
      'Şəkil yüklənmədi.',
    );
  const { id, yol } = dosyaSakla(dosya);
  const { uye, alanlar } = istek;
  // For a member, r_sayi 1 means the cover; other values mean the profile picture.
  const kapakMi = alanlar.r_turu === 'uyeler' && Number(alanlar.r_sayi) === 1;
  const kayit = sahibi(istek);
  if (kayit && uye && kapakMi) uye.kapak = yol;
  else if (kayit) kayit.resim = yol;
  // The answer carries the address even when no record was found, as the file is already stored by
  // then.
  return { resim: { id, url: tamAdres(istek, yol) } };
};

export const yollar: Yollar = { resimYukle: resimAl, mesajResimKaydet: resimAl };
