/*
 * Serves the discovery pages: lists of books, authors or topics, a feed of posts, and the book
 * kinds. The list route splits on isKonuKategori: a nonzero number leads to the topics of one
 * category, anything else to a ranking whose name decides both what is listed and how it is
 * ordered. Rows are put in order first and then cut into pages by sayfala.
 */
import { kesfetListesiBul } from '../books/discover/kitapListeleri';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitaplar, yazarlar } from '../books/kitaplar';
import { kitapTurleri } from '../forms/ornekSecenekler';
import { dilde, type Istek, sayfala, type Yollar } from '../istek';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import { gonderiSecimi } from './gonderiSecimi';
import { konuKategorileri } from './konuKategorileri';
import { konuKaydi } from './konuKaydi';
import { konular } from './konular';

function kategori(istek: Istek) {
  // Topics hold category places counted from 1, so bilim at index 2 is sought as 3. An unknown
  // turSeo gives -1 and the general heading.
  const sira = konuKategorileri.findIndex(([seo]) => seo === istek.alanlar.turSeo);
  const [, ...adlar] = konuKategorileri[sira] ?? ['', 'Konular', 'Topics', 'Mövzular'];
  const icindekiler = konular().filter(({ kategoriler }) => kategoriler.includes(sira + 1));
  return {
    baslik: dilde(istek, ...(adlar as [string, string, string])),
    aciklama: dilde(
      istek,
      'Bu kategorideki konular',
      'Topics of this category',
      'Bu kateqoriyadakı mövzular',
    ),
    ...sayfala(
      dilindekilerOnce(icindekiler, istek).map((konu) => konuKaydi(istek, konu)),
      istek,
    ),
  };
}

function liste(istek: Istek) {
  const { liste: adi = '', turSeo } = istek.alanlar;
  const tur = kitapTurleri.find(([seo]) => seo === turSeo);
  const { baslik, aciklama } = kesfetListesiBul(istek, adi) ?? {
    baslik: dilde(istek, 'Ne okusam?', 'What to read?', 'Nə oxuyum?'),
    aciklama: dilde(
      istek,
      'Bir sonraki kitabın için öneriler',
      'Ideas for your next book',
      'Növbəti kitabın üçün təkliflər',
    ),
  };
  // The order comes from the start of the list's name and is passed on as s in a copy, so the
  // request itself stays unchanged.
  const s = adi.startsWith('en-iyi') ? 'en-iyiler' : 'en-cok-okunanlar';
  const sirali = { ...istek, alanlar: { ...istek.alanlar, s } };
  const satirlar: object[] = /yazarlar|cevirmenler/.test(adi)
    ? suzVeSirala(dilindekilerOnce(yazarlar(), istek), sirali).map((yazar) =>
        yazarKaydi(istek, yazar),
      )
    : suzVeSirala(kitaplar(), sirali).map((kitap) => kitapKaydi(istek, kitap));
  return {
    baslik: tur ? `${dilde(istek, tur[1], tur[2], tur[3])} · ${baslik}` : baslik,
    aciklama,
    ...sayfala(satirlar, istek),
  };
}

export const yollar: Yollar = {
  'v2/kesfet/liste': (istek) =>
    Number(istek.alanlar.isKonuKategori) ? kategori(istek) : liste(istek),
  kesfet: (istek) => {
    const { bolum = '', sirala = '' } = istek.alanlar;
    return sayfala(gonderiSecimi(istek, bolum, sirala), istek);
  },
  // The shift halves the counts at each step: 184000, 92000, 46000 and so on, so earlier kinds
  // look more popular.
  turler: (istek) =>
    sayfala(
      kitapTurleri.map(([seo_adi, ...adlar], sira) => ({
        id: sira + 1,
        seo_adi,
        adi: dilde(istek, ...adlar),
        kitapSayisi: 184_000 >> sira,
        gosterim: 9_400_000 >> sira,
      })),
      istek,
    ),
};
