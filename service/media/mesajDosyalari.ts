import { dosyaSakla } from '../dosyalar';
import { girisli, type Istek, tamAdres, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';

/** Stores the file of a message, and answers with the message. */
const mesajAl = (turu: string, dosyaAlanlari: (istek: Istek, adres: string) => object) =>
  girisli((istek) => {
    const [dosya] = istek.dosyalar;
    const { konusmaId } = istek.alanlar;
    if (!dosya || !konusmaId) return { hata: 1, hataMesaji: 'Mesaj gönderilemedi.' };
    const { id, yol } = dosyaSakla(dosya);
    const simdi = Math.floor(Date.now() / 1000);
    return {
      mesaj: {
        id: 500_000 + id,
        konusmaid: konusmaId,
        renderTuru: 'mesajOkuOge',
        turu,
        uye: okurKaydi(istek, istek.uye),
        mesaj: '',
        durum: '0',
        tarihsaat: simdi,
        tarihsaatTime: simdi,
        ...dosyaAlanlari(istek, tamAdres(istek, yol)),
      },
    };
  });

export const yollar: Yollar = {
  'v2/mesajlar/resimGonder': mesajAl('resim', (_istek, resim) => ({ resim })),
  'v2/mesajlar/sesGonder': mesajAl('ses', ({ alanlar }, ses) => ({
    ses,
    sesSaniye: alanlar.saniye,
  })),
  'v2/mesajlar/videoGonder': mesajAl('video', ({ alanlar }, video) => ({
    video: {
      id: 1,
      video,
      genislik: Number(alanlar.genislik),
      yukseklik: Number(alanlar.yukseklik),
      saniye: Number(alanlar.saniye),
      poster: '',
    },
  })),
};
