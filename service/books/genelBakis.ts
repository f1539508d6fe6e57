/*
 * Builds the discovery lists of books and of authors. The book route narrows the books to a genre,
 * filters and sorts them, and sets groups of other rows, such as readers, topics or videos,
 * between them at fixed distances. The result is one flat list from which a page is cut at the
 * end, so the groups count as rows of the page as well. Everything is built anew for each request,
 * and the places of the groups depend only on the position of the books, which keeps them steady
 * from page to page.
 */
import { konuKaydi } from '../feed/konuKaydi';
import { konular as ornekKonular } from '../feed/konular';
import { kitapTurleri } from '../forms/ornekSecenekler';
import { dilde, type Istek, sayfala, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler as ornekGonderiler } from '../posts/gonderiler';
import { okurKaydi, takipler } from '../readers/okurKaydi';
import { okurBul, okurlar as ornekOkurlar } from '../readers/okurlar';
import { seoAdi } from '../seoAdi';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import { kitapKaydi, yazarKaydi } from './kitapKaydi';
import { kitaplar as ornekKitaplar, yazarlar as ornekYazarlar } from './kitaplar';

const link = (sayfa: string, params: Record<string, string> = {}) => ({ sayfa, params });

/** Books that nobody signed close the list. */
const kitapSirasi = (istek: Istek) => {
  // The last group in araSatirlar says that nobody knows who wrote these books, so its text fits
  // only while the books without a writer stay at the end.
  const kitaplar = ornekKitaplar();
  return [
    ...dilindekilerOnce(
      kitaplar.filter(({ yazar }) => yazar),
      istek,
    ),
    ...kitaplar.filter(({ yazar }) => !yazar),
  ];
};

/** Rows of other kinds between the books, as discovery pages have them. */
export function araSatirlar(istek: Istek): object[][] {
  const { uye } = istek;
  const kitaplar = kitapSirasi(istek).map((k) => kitapKaydi(istek, k));
  // From the last third of the books in the reader's language on: the first ones are on the screen already.
  const dilindekiler = ornekKitaplar().filter(
    (k) => k.yazar && k.dil === (istek.alanlar.hl ?? 'tr'),
  );
  // This index is applied to the whole ordered list and relies on the books in the reader's
  // language coming first. With 30 of them it is 20, so the block takes their last ten and fills
  // up with the ten books that follow.
  const ucteIkisi = Math.floor((dilindekiler.length * 2) / 3);
  const yazarlar = dilindekilerOnce(ornekYazarlar(), istek).map((y) => yazarKaydi(istek, y));
  const konular = dilindekilerOnce(ornekKonular(), istek).map((k) => konuKaydi(istek, k));
  // The language of a post is taken from its writer, with Turkish when the writer is not found.
  // The pair exists just for dilindekilerOnce to sort by, and the next step unwraps it.
  const dilliGonderiler = ornekGonderiler().map((gonderi) => ({
    gonderi,
    dil: okurBul(gonderi.uyeId)?.dil ?? 'tr',
  }));
  const siraliGonderiler = dilindekilerOnce(dilliGonderiler, istek).map(({ gonderi }) => gonderi);
  const gonderiler = siraliGonderiler.slice(0, 10).map((gonderi) => gonderiKaydi(istek, gonderi));
  // Videos are picked from the whole ordered list and not from the ten posts above, so one that
  // stands further down is still shown.
  const videolar = siraliGonderiler
    .filter(({ turu }) => turu === 'videolar')
    .map((gonderi) => gonderiKaydi(istek, gonderi));
  // Leaves out the reader and those already followed, as the block suggests whom to follow. A
  // visitor has neither, so nobody is left out.
  const okurlar = ornekOkurlar()
    .filter((o) => o.id !== uye?.id && !(uye && takipler(uye).has(o.id)))
    .map((o) => okurKaydi(istek, o));
  // The first book with at least four editions supplies the block of editions; without such a book
  // that block has an empty list.
  const cokBaskili = ornekKitaplar().find(({ baskilar }) => baskilar.length > 3);
  const baslik = (tr: string, en: string, az: string) => ({ baslik: dilde(istek, tr, en, az) });
  // The extra fields are spread last so that they can override the defaults, as the block of this
  // week's books does with isYatay.
  const blok = (turu: string, liste: object[], ek: object) => ({
    renderTuru: 'icerikWidgetV2',
    turu,
    liste,
    isYatay: true,
    ...ek,
  });
  // The Turkish name is also what the link's slug is made from, so the link is the same in each
  // language.
  const turler = [
    ['Roman', 'Novels', 'Roman'],
    ['Şiir', 'Poetry', 'Şeir'],
    ['Öykü', 'Short stories', 'Hekayə'],
    ['Tarih', 'History', 'Tarix'],
    ['Felsefe', 'Philosophy', 'Fəlsefə'],
  ] as const;

  // The position of a group decides its place: group n follows the book with index 7n + 4. The
  // empty group at the front keeps the first five books free of a block after them, so the first
  // block comes after the twelfth book. Inserting or removing a group moves all those behind it.
  return [
    [],
    [
      blok('kitaplar', kitaplar.slice(ucteIkisi, ucteIkisi + 20), {
        ...baslik('Çok okunanlar', 'Most read', 'Ən çox oxunanlar'),
        link: link('kitaplar'),
      }),
    ],
    [
      blok('okurlar', okurlar.slice(0, 10), {
        ...baslik(
          'Takip edebileceğiniz okurlar',
          'Readers to follow',
          'İzləyə biləcəyiniz oxucular',
        ),
      }),
    ],
    [
      blok('yazarlar', yazarlar.slice(8, 20), {
        ...baslik('Yazarlar', 'Authors', 'Müəlliflər'),
        link: link('yazarlar'),
      }),
    ],
    [blok('konular', konular, baslik('Konular', 'Topics', 'Mövzular'))],
    [
      {
        renderTuru: 'kategoriKutusu',
        liste: turler.map(([tr, en, az]) => ({
          ...baslik(tr, en, az),
          link: link('kitap-turu/[seo_adi]', { seo_adi: seoAdi(tr) }),
        })),
      },
    ],
    [
      blok(
        'kitapBaskilari',
        cokBaskili?.baskilar.map((baski) => kitapKaydi(istek, cokBaskili, baski)) ?? [],
        baslik('Diğer baskılar', 'Other editions', 'Digər nəşrlər'),
      ),
    ],
    [
      blok('videolar', videolar, baslik('Kısa videolar', 'Short videos', 'Qısa videolar')),
      { renderTuru: 'reklam', boyut: 'mediumRectangle', id: '' },
    ],
    [
      blok('kitaplar', kitaplar.slice(48, 51), {
        ...baslik('Bu hafta keşfedin', 'Discover this week', 'Bu həftə kəşf edin'),
        isYatay: false,
      }),
    ],
    [
      blok('gonderiler', gonderiler, baslik('Gönderiler', 'Posts', 'Paylaşımlar')),
      {
        renderTuru: 'banner',
        width: 320,
        height: 100,
        resim: `${istek.adres}/resimler/afis.svg`,
        url: `${istek.adres}/hakkinda`,
      },
    ],
    [
      {
        renderTuru: 'baslik',
        ...baslik('Sona yaklaştınız', 'Nearly at the end', 'Sona az qaldı'),
        bilgi: dilde(
          istek,
          'Birkaç eski dost kaldı',
          'A few old friends are left',
          'Bir neçə köhnə dost qalıb',
        ),
      },
      {
        renderTuru: 'metin',
        metin: dilde(
          istek,
          'Bu kitapları kimin yazdığını bilmiyoruz; yüzyıllardır anlatıldıklarını biliyoruz.',
          'Nobody knows who wrote these books; we only know that they have been told for centuries.',
          'Bu kitabları kimin yazdığı məlum deyil; əsrlərdir danışıldığı məlumdur.',
        ),
      },
    ],
  ];
}

/**
 * In the list of authors, b is the place after filtering and sorting but before paging, so the
 * numbers run on from one page to the next.
 */
export const yollar: Yollar = {
  'v2/kitaplar/genel-bakis': (istek) => {
    const tur = kitapTurleri.find(([seo]) => seo === istek.alanlar.turSeo);
    const hepsi = kitapSirasi(istek);
    // The second element of a genre is its Turkish name, and that is what the books carry in tur,
    // whatever the language of the request.
    const turdekiler = hepsi.filter((kitap) => kitap.tur === tur?.[1]);
    // If no book matches the genre, the whole list is shown in place of an empty page.
    const kitaplar = suzVeSirala(turdekiler.length ? turdekiler : hepsi, istek);
    // A search gets matching books only, without blocks between them and without the closing row.
    const aralar = istek.alanlar.q ? [] : araSatirlar(istek);
    // A group is due where the remainder by 7 is 4: index 4 asks for group 0, index 11 for group
    // 1, index 18 for group 2. Past the last group the lookup gives undefined, and the empty list
    // takes its place.
    const satirlar = kitaplar.flatMap((kitap, sira): object[] => [
      kitapKaydi(istek, kitap),
      ...((sira % 7 === 4 && aralar[Math.floor(sira / 7)]) || []),
    ]);
    // The closing row is appended before paging, so it is met only at the very end of the list.
    const son = {
      renderTuru: 'mesajYaz',
      baslik: dilde(istek, 'Başka kitap kalmadı', 'No books left', 'Başqa kitab qalmadı'),
    };
    return {
      ...(tur && { kitapTuru: { seo_adi: tur[0], adi: dilde(istek, tur[1], tur[2], tur[3]) } }),
      ...sayfala(istek.alanlar.q ? satirlar : [...satirlar, son], istek),
    };
  },
  'v2/yazarlar/genel-bakis': (istek) =>
    sayfala(
      suzVeSirala(dilindekilerOnce(ornekYazarlar(), istek), istek).map((yazar, sira) => ({
        ...yazarKaydi(istek, yazar),
        b: sira + 1,
      })),
      istek,
    ),
};
