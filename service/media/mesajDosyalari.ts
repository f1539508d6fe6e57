/*
 * Takes a picture, sound or video sent into a conversation and turns it into a message. The three
 * routes share mesajAl and differ only in the message kind and in the fields that describe the
 * file.
 */
import { dosyaSakla } from '../dosyalar';
import { girisli, hatali, type Istek, tamAdres, type Yollar } from '../istek';
import { konusmaBul, mesajEkle, type OrnekMesaj } from '../messages/konusmalar';
import { mesajKaydi } from '../messages/mesajKaydi';

/** Stores the file of a message, and answers with the message. */
const mesajAl = (
  turu: OrnekMesaj['turu'],
  dosyaAlanlari: (istek: Istek, adres: string) => object,
) =>
  girisli((istek) => {
    const [dosya] = istek.dosyalar;
    const konusma = konusmaBul(istek.alanlar.konusmaId, istek.uye);
    // Both checks come before dosyaSakla, so a refused request stores no file. konusmaBul also
    // fails for somebody who is not in the conversation.
    if (!dosya || !konusma)
      return hatali(
        istek,
        'Mesaj gönderilemedi.',
        'The message could not be sent.',
        'Mesaj göndərilmədi.',
      );
    const { yol } = dosyaSakla(dosya);
    // The address is built from the request of whoever reads the message, while length and size
    // come from the sender's request, which this function keeps hold of.
    const medya = (isteyen: Istek) => dosyaAlanlari(istek, tamAdres(isteyen, yol));
    return { mesaj: mesajKaydi(istek, mesajEkle(konusma, istek.uye, { yazi: '', turu, medya })) };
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
