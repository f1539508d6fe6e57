/*
 * Lists the librarians or moderators and gives the short text that introduces each list. The
 * fields choose the variant: sirala for the list and turId for the text, with the same two special
 * values and the librarians as the fallback. Ids become reader records first, and the ranking is
 * then laid over those.
 */
import { dilde, type Istek, sayfala, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { kutuphaneciler, moderatorler } from './kutuphaneciler';

const okurKayitlari = (istek: Istek, idler: number[]) =>
  idler.flatMap((id) => {
    // An id without a reader is dropped through the empty array, so the list can be shorter than
    // the ids given.
    const okur = okurBul(id);
    return okur ? [okurKaydi(istek, okur)] : [];
  });

/**
 * The number of actions shown for first place; the other places are derived from it.
 */
const ENCOK = 248;

function satirlar(istek: Istek) {
  const { sirala } = istek.alanlar;
  if (sirala === 'moderatorler') return okurKayitlari(istek, moderatorler);
  const liste = okurKayitlari(istek, kutuphaneciler);
  if (sirala !== 'gecen-ayin-iyileri') return liste;
  // The ranking is the librarian list backwards; toReversed leaves liste itself alone. b is the
  // place, counted from 1.
  return liste.toReversed().map((okur, sira) => {
    // Dividing by the place makes the numbers fall: 248, 124, 83, 62 for the first four.
    const sayi = Math.round(ENCOK / (sira + 1));
    return {
      ...okur,
      b: sira + 1,
      ekBilgi: dilde(istek, `${sayi} işlem`, `${sayi} actions`, `${sayi} əməliyyat`),
    };
  });
}

/**
 * A missing or unknown turu falls through to the text about librarians.
 */
const turBilgisi = (istek: Istek, turu = '') => {
  if (turu === 'moderatorler') {
    return dilde(
      istek,
      'Moderatörler, topluluk kurallarını gözeten ve kütüphanecilere yardım eden okurlardır.',
      'Moderators are readers who look after the rules of the community and help the librarians.',
      'Moderatorlar icma qaydalarına nəzarət edən və kitabxanaçılara kömək edən oxuculardır.',
    );
  }
  if (turu === 'gecen-ayin-iyileri') {
    return dilde(
      istek,
      'Geçen ay en çok kitap ve yazar düzenleyen kütüphaneciler. Emekleri için teşekkürler!',
      'The librarians who edited most books and authors last month. Thank you!',
      'Keçən ay ən çox kitab və müəllif düzəldən kitabxanaçılar. Zəhmətləri üçün təşəkkürlər!',
    );
  }
  return dilde(
    istek,
    'Kütüphaneciler, kitap ve yazar bilgilerini gönüllü olarak düzenleyen okurlardır.',
    'Librarians are readers who look after the records of books and authors in their free time.',
    'Kitabxanaçılar kitab və müəllif məlumatlarını könüllü şəkildə düzəldən oxuculardır.',
  );
};

export const yollar: Yollar = {
  'kutuphanecilik/islemler/liste': (istek) => sayfala(satirlar(istek), istek),
  // The profile of a librarian asks for the same text, with buttons.
  'kutuphanecilik/islemler/turBilgi': (istek) => ({
    anaBilgi: turBilgisi(istek, istek.alanlar.turId),
    dugmeler: [
      {
        turu: 'kutuphaneciListesi',
        baslik: dilde(istek, 'Kütüphaneciler', 'Librarians', 'Kitabxanaçılar'),
      },
      {
        turu: 'kutuphanecilikBasvuru',
        baslik: dilde(istek, 'Kütüphaneci ol', 'Become a librarian', 'Kitabxanaçı ol'),
      },
    ],
  }),
};
