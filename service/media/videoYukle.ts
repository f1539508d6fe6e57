/*
 * Stores an uploaded video file and remembers its path, size and length under the id of the video
 * record. The exported map lets other modules look up the file by that id.
 */
import { dosyaSakla } from '../dosyalar';
import { durumParcasi } from '../durumParcasi';
import { girisli, tamAdres, type Yollar } from '../istek';

/** Uploaded files by the id of the video record that they belong to. */
export const yuklenenVideolar = durumParcasi(
  () => new Map<number, { yol: string; genislik: number; yukseklik: number; saniye: number }>(),
);

export const yollar: Yollar = {
  'v2/videolar/yukle': girisli((istek) => {
    const [dosya] = istek.dosyalar;
    const { id, genislik, yukseklik, saniye } = istek.alanlar;
    if (!dosya || !id) return { hata: 1, hataMesaji: 'Video yüklenemedi.' };
    const { yol } = dosyaSakla(dosya);
    const olculer = {
      genislik: Number(genislik),
      yukseklik: Number(yukseklik),
      saniye: Number(saniye),
    };
    // The key is a number although the id arrives as text, so lookups need a number too. Uploading
    // again for the same id replaces the entry.
    yuklenenVideolar().set(Number(id), { yol, ...olculer });
    return { video: { id, video: tamAdres(istek, yol), ...olculer } };
  }),
};
