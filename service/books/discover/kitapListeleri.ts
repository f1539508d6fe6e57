/*
 * Makes the cards of the ready-made lists on the discovery page, with texts in three languages.
 * Five shared themes are combined with four kinds of content, and books get two lists more. The
 * route sends the cards by kind, together with the book genres. Looking a list up by name builds
 * the same cards again and searches them, so a name shown on a card can also be found.
 */
import { kitapTurleri } from '../../forms/ornekSecenekler';
import { dilde, type Istek, type Yollar } from '../../istek';

/**
 * The order of languages must be the order of dilde's arguments, because these tuples are spread
 * straight into it.
 */
type Uc = [tr: string, en: string, az: string];
type Liste = [liste: string, baslik: Uc, aciklama: Uc];

/**
 * The keys do double duty: they end the names of the shared lists, and they name the groups in the
 * route's answer.
 */
const turler: Record<string, Uc> = {
  kitaplar: ['kitaplar', 'books', 'kitablar'],
  yazarlar: ['yazarlar', 'authors', 'müəlliflər'],
  dergiler: ['dergiler', 'magazines', 'jurnallar'],
  cevirmenler: ['çevirmenler', 'translators', 'tərcüməçilər'],
};

const ortakListeler: [on: string, baslik: Uc, aciklama: Uc][] = [
  [
    'en-cok-okunan',
    ['En çok okunan', 'Most read', 'Ən çox oxunan'],
    ['Okurların bitirdikleri', 'What readers have finished', 'Oxucuların bitirdikləri'],
  ],
  [
    'en-iyi',
    ['En iyi', 'Best rated', 'Ən yaxşı'],
    ['En yüksek puanı alanlar', 'The highest ratings', 'Ən yüksək bal alanlar'],
  ],
  [
    'yeni-ve-populer',
    ['Yeni ve popüler', 'New and popular', 'Yeni və populyar'],
    ['Bu ay öne çıkanlar', 'What stands out this month', 'Bu ay önə çıxanlar'],
  ],
  [
    'en-cok-alinti-yapilan',
    ['En çok alıntı yapılan', 'Most quoted', 'Ən çox sitat gətirilən'],
    ['Altı en çok çizilen satırlar', 'The most underlined lines', 'Ən çox altı cızılan sətirlər'],
  ],
  [
    'ilgi-goren',
    ['İlgi gören', 'Trending', 'Maraq görən'],
    [
      'Bu hafta en çok konuşulanlar',
      'What everybody talked about this week',
      'Bu həftə ən çox danışılanlar',
    ],
  ],
];
/**
 * These names and titles are complete as they stand, since no kind is appended to them as it is to
 * the shared ones.
 */
const kitapListeleri: Liste[] = [
  [
    'yeni-cikan-kitaplar',
    ['Yeni çıkan kitaplar', 'New releases', 'Yeni çıxan kitablar'],
    ['Raflara yeni gelenler', 'Just arrived on the shelves', 'Rəflərə yeni gələnlər'],
  ],
  [
    'en-cok-yarim-birakilan-kitaplar',
    ['En çok yarım bırakılan kitaplar', 'Most given up', 'Ən çox yarımçıq qoyulan kitablar'],
    ['Sabır isteyenler', 'For patient readers', 'Səbir istəyənlər'],
  ],
];

/**
 * The position counts within one kind, so the first three cards of each kind are the big ones.
 */
const kart = (istek: Istek, [liste, baslik, aciklama]: Liste, sira: number) => ({
  liste,
  baslik: dilde(istek, ...baslik),
  aciklama: dilde(istek, ...aciklama),
  link: { sayfa: 'kesfet/[liste]', params: { liste } },
  isBuyuk: sira < 3,
});

const listeleri = (istek: Istek, turu: string) => {
  const adlar = turler[turu] ?? [];
  const ortaklar = ortakListeler.map(([on, baslik, aciklama]): Liste => {
    // The index of the title is also the language, so each title meets the noun of its own
    // language: "Best rated" and "books" become "Best rated books", under the name
    // "en-iyi-kitaplar". The cast is needed because map returns a plain array, not a tuple of
    // three.
    return [`${on}-${turu}`, baslik.map((yazi, dil) => `${yazi} ${adlar[dil]}`) as Uc, aciklama];
  });
  // The two extra book lists follow the five shared ones, at positions 5 and 6, and so are not
  // among the big cards.
  return [...ortaklar, ...(turu === 'kitaplar' ? kitapListeleri : [])].map((liste, sira) =>
    kart(istek, liste, sira),
  );
};

/** A ready-made list by its name. */
export const kesfetListesiBul = (istek: Istek, adi: string) =>
  Object.keys(turler)
    .flatMap((turu) => listeleri(istek, turu))
    .find(({ liste }) => liste === adi);

/**
 * The number of books is a sample that halves from genre to genre: 184000, 92000, 46000 and so on.
 */
export const yollar: Yollar = {
  'v2/kesfet/kitapListeleri': (istek) => ({
    ...Object.fromEntries(Object.keys(turler).map((turu) => [turu, listeleri(istek, turu)])),
    kitapTurleri: kitapTurleri.map(([seo_adi, ...adlar], sira) => ({
      seo_adi,
      adi: dilde(istek, ...adlar),
      kitapSayisi: 184_000 >> sira,
    })),
  }),
};
