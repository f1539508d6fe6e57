/*
 * Answers for the page of a single book and records who follows it. The id sent is resolved to a
 * book and perhaps an edition, then the requested section decides which rows are built: the
 * overview, posts, similar books, readers or editions with or without prices. Those rows are paged
 * and sent together with the full book record and the shops. Many of the figures are computed from
 * the read count or the ids, so they come out the same on each request.
 */
import { konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import { bulunamadi, dilde, girisli, type Istek, sayfala, tamAdres, type Yollar } from '../istek';
import { kaldirildiMi } from '../librarian/yayindanKalkanlar';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler } from '../posts/gonderiler';
import { metinKaydi } from '../posts/metinKaydi';
import { okurKaydi, takipler } from '../readers/okurKaydi';
import { okurlar } from '../readers/okurlar';
import { suzVeSirala } from '../siralama';
import { uyeSecimleri } from '../uyeSecimleri';
import { kitapKaydi, yazarKaydi } from './kitapKaydi';
import { kitapBul, kitaplar, type OrnekBaski, type OrnekKitap } from './kitaplar';

/**
 * The code here goes by the book's own id, so following from an edition's page follows the book.
 */
export const kitapTakipleri = uyeSecimleri([5, 19, 28, 12, 37]);

const magazalar = [
  { id: 1, seo: '1', baslik: 'Pandora Kitap', domain: 'pandora.example', oran: 1 },
  { id: 2, seo: '2', baslik: 'Rafta', domain: 'rafta.example', oran: 0.87 },
  { id: 3, seo: '3', baslik: 'Sahaf Nuri', domain: 'sahafnuri.example', oran: 0.64 },
];

/**
 * Prices arrive as whole numbers: 270 becomes "270,00 TL", "₺270.00" or "270 TL", depending on the
 * language.
 */
const fiyatYaz = (istek: Istek, fiyat: number) =>
  dilde(istek, `${fiyat.toFixed(2).replace('.', ',')} TL`, `₺${fiyat.toFixed(2)}`, `${fiyat} TL`);

function fiyatlari(istek: Istek, kitap: OrnekKitap, baski: OrnekBaski, magazaId = '') {
  // The last edition is out of print.
  if (baski === kitap.baskilar.at(-1) && kitap.baskilar.length > 2) return [];
  // An empty magazaId keeps all shops; otherwise it is compared as text with seo. The price factor
  // oran is split off so that it stays out of the record sent.
  return magazalar
    .filter(({ seo }) => !magazaId || seo === magazaId)
    .map(({ oran, ...magaza }) => {
      // An edition of 300 pages has a base price of 310, which gives 310, 270 and 198 in the three
      // shops.
      const fiyat = Math.round((baski.sayfaSayisi * 0.9 + 40) * oran);
      // This is a position in the reader list, not a reader's id. kitapCek uses the same position
      // for the shop's picture, so the two must change together.
      const profil = okurlar()[magaza.id * 3];
      // Edition 3019 in shop 2 gets offer id 30192. Offer ids stay distinct as long as shop ids
      // have one digit.
      return {
        id: baski.id * 10 + magaza.id,
        fiyat: fiyatYaz(istek, fiyat),
        fiyatSade: fiyat,
        link: `https://${magaza.domain}/${kitap.seo_adi}`,
        magaza: {
          ...magaza,
          oneCikar: magaza.id === 1 ? 1 : 0,
          profil: magaza.id < 3 && profil ? okurKaydi(istek, profil) : null,
        },
        kitap: kitapKaydi(istek, kitap, baski),
      };
    });
}

/**
 * The spread comes first so that this renderTuru replaces the one from kitapKaydi.
 */
const baskiAdi = (istek: Istek, kitap: OrnekKitap, baski: OrnekBaski) => ({
  ...kitapKaydi(istek, kitap, baski),
  yazarAdi: kitap.yazar?.adi ?? '',
  renderTuru: 'kitapBaski',
});

/** The book as its own page needs it. */
export function tamKitapKaydi(istek: Istek, kitap: OrnekKitap, baski?: OrnekBaski) {
  const kayit = kitapKaydi(istek, kitap, baski);
  // This id is the book's own and decides following, topics and subtitle. The id in kayit may be
  // an edition's, and the removal check goes by that one.
  const { yazar, okuduDuz, id } = kitap;
  // Topics are those in the book's language, two at most, starting at id % 3: book 19 takes the
  // second and third.
  return {
    ...kayit,
    altbaslik: id % 7 === 3 ? kitap.tur : '',
    resimB: kayit.resim,
    yazarGruplari: yazar
      ? [
          {
            baslik: dilde(istek, 'Yazar', 'Author', 'Müəllif'),
            yazarlar: [yazarKaydi(istek, yazar)],
          },
        ]
      : [],
    puan_kisiDuz: Math.round(okuduDuz / 3),
    begeniDuz: Math.round(okuduDuz / 5),
    gosterimDuz: okuduDuz * 14,
    takipDurum: kitapTakipleri.varMi(istek.uye, id) ? 1 : 0,
    konular: konular()
      .filter(({ dil }) => dil === kitap.dil)
      .slice(id % 3, (id % 3) + 2)
      .map((konu) => konuKaydi(istek, konu)),
    silinme: kaldirildiMi('kitaplar', kayit.id),
  };
}

function hakkinda(istek: Istek, kitap: OrnekKitap, baski?: OrnekBaski) {
  const [, uzun] = metinKaydi(istek, kitap.tanitim, `kitap-${kitap.id}`);
  const secili = baski ?? kitap.baskilar[0];
  const sayfa = secili?.sayfaSayisi ?? 0;
  // Reading time assumes 35 pages an hour and never drops below one hour: 112 pages give 3, and an
  // unknown page count gives 1.
  const saat = Math.max(1, Math.round(sayfa / 35));
  // digerBaskilar holds every edition, including the one on show, and is empty when the book has
  // only one.
  return {
    bilgiParse: uzun,
    baskiBilgileri: {
      adi: kitap.adi,
      sayfaSayisi: sayfa,
      tahminiSure: dilde(istek, `${saat} saat`, `${saat} hours`, `${saat} saat`),
      yayinevi: secili?.yayinevi,
      baskiYazi: String(secili?.baskiYili ?? ''),
      ilkBaskiYazi: String(kitap.yil),
      isbn: `97860${String(5_000_000 + kitap.id * 7919 + (secili?.id ?? 0)).slice(0, 8)}`,
      dil: {
        baslik: { tr: 'Türkçe', en: 'English', az: 'Azərbaycanca' }[kitap.dil],
      },
      format: { baslik: dilde(istek, 'Karton kapak', 'Paperback', 'Yumşaq üzlük') },
    },
    kidDizi: [{ adi: kitap.tur, seo_adi: kitap.tur.toLocaleLowerCase('tr').replace(/\W+/g, '-') }],
    siralamalar: [
      {
        baslik: dilde(
          istek,
          `En çok okunanlar ${kitap.id}.`,
          `No. ${kitap.id} most read`,
          `Ən çox oxunanlar ${kitap.id}.`,
        ),
        link: { sayfa: 'kitaplar', params: {} },
      },
    ],
    digerBaskilar:
      kitap.baskilar.length > 1 ? kitap.baskilar.map((biri) => kitapKaydi(istek, kitap, biri)) : [],
  };
}

/**
 * Maps a section of the page to the kind of post it lists. Its keys also tell satirlari which
 * sections are post lists.
 */
const gonderiTurleri: Record<string, string> = {
  incelemeler: 'yorumlar',
  alintilar: 'sozler',
  iletiler: 'duvar',
  videolar: 'videolar',
};

/**
 * The search text q and the choice s are read from the request itself, so the overview's counts
 * and highlights, which call this too, are narrowed by them as well.
 */
function kitabinGonderileri(istek: Istek, kitap: OrnekKitap, bolum: string) {
  const { uye, alanlar } = istek;
  const { s = '' } = alanlar;
  const turu = gonderiTurleri[bolum];
  const liste = gonderiler()
    .filter((gonderi) => gonderi.kitapId === kitap.id && gonderi.turu === turu)
    .filter(({ yazi }) =>
      yazi.toLocaleLowerCase('tr').includes((alanlar.q ?? '').toLocaleLowerCase('tr')),
    )
    .filter(({ uyeId }) => {
      // A visitor has no id to match and follows nobody, so both this choice and the next give a
      // visitor an empty list.
      if (s === 'benimkiler') return uyeId === uye?.id;
      return s !== 'sadece-takip-ettiklerim' || (!!uye && takipler(uye).has(uyeId));
    });
  // The field s carries either a filter or an order. A filter value has no entry here and leaves
  // the order alone.
  const sirala: Record<string, (a: (typeof liste)[0], b: (typeof liste)[0]) => number> = {
    'en-yeniler': (a, b) => b.tarihsaat - a.tarihsaat,
    'en-eskiler': (a, b) => a.tarihsaat - b.tarihsaat,
    'en-begenilenler': (a, b) => b.begeniSayisi - a.begeniSayisi,
    // Quotes without a page number count as page 0 and come first.
    alintiSayfaSayisi: (a, b) => (a.sayfa ?? 0) - (b.sayfa ?? 0),
    // Unrated reviews count as 0, so they end this list and open the next one.
    incelemeYuksekPuan: (a, b) => (b.puan ?? 0) - (a.puan ?? 0),
    incelemeDusukPuan: (a, b) => (a.puan ?? 0) - (b.puan ?? 0),
  };
  // toSorted returns a new array and is stable, so the fallback comparison of 0 keeps the posts in
  // their stored order.
  return liste.toSorted(sirala[s] ?? (() => 0)).map((gonderi) => gonderiKaydi(istek, gonderi));
}

/**
 * Builds the sections in display order. Optional ones are spread from an array that is empty when
 * there is nothing to show, so no blank section is sent.
 */
function genelBakis(istek: Istek, kitap: OrnekKitap, baski?: OrnekBaski): object[] {
  const { yazar, okuduDuz, baskilar } = kitap;
  // A number leads to its list: where that is empty, it is none.
  const sayisi = (bolum: string, sayi: number) =>
    kitabinGonderileri(istek, kitap, bolum).length && Math.round(sayi);
  // Shows up to two posts, while toplamSayi is the real length of the list. The review and quote
  // counts from sayisi are scaled from the read count instead, so the two can differ.
  const oneCikan = (bolum: string, baslik: string) => {
    const liste = kitabinGonderileri(istek, kitap, bolum);
    return liste.length
      ? [
          {
            renderTuru: 'tekGonderi',
            baslik,
            bolum,
            liste: liste.slice(0, 2),
            toplamSayi: liste.length,
          },
        ]
      : [];
  };
  // With 1900 reads and non-empty lists this gives 100 reviews, 238 quotes and 26600 views. An
  // empty section name means that the number leads nowhere.
  const sayilar = [
    ['okudu', okuduDuz, 'okurlar', 'okuyanlar', dilde(istek, 'Okuma', 'Reads', 'Oxuma')],
    [
      'inceleme',
      sayisi('incelemeler', okuduDuz / 19),
      'incelemeler',
      '',
      dilde(istek, 'İnceleme', 'Reviews', 'Rəy'),
    ],
    [
      'alinti',
      sayisi('alintilar', okuduDuz / 8),
      'alintilar',
      '',
      dilde(istek, 'Alıntı', 'Quotes', 'Sitat'),
    ],
    ['gosterim', okuduDuz * 14, '', '', dilde(istek, 'Gösterim', 'Views', 'Baxış')],
  ].map(([ikon, sayi, bolum, sirala, baslik]) => ({ ikon, sayi, bolum, sirala, baslik }));
  const ayniYazar = kitaplar().filter((biri) => biri.yazar === yazar && biri !== kitap);
  // Takes one offer per edition, from the first shop in the list. Editions that have no offers add
  // nothing.
  const fiyatlar = baskilar.flatMap((biri) => fiyatlari(istek, kitap, biri).slice(0, 1));
  // The rating box depends on okuduDuz because a book that nobody has read has an empty rating.
  // The shares in puanDizisi are fixed, run from 10 down to 1 and add up to 100.
  return [
    { renderTuru: 'kitapHakkinda', hakkinda: hakkinda(istek, kitap, baski) },
    ...(okuduDuz
      ? [
          {
            renderTuru: 'puan_kutusu',
            puan: kitapKaydi(istek, kitap).puan,
            puan_kisiDuz: Math.round(okuduDuz / 3),
            incelemeSayisiDuz: sayisi('incelemeler', okuduDuz / 19),
            puanDizisi: [10, 9, 8, 7, 6, 5, 4, 3, 2, 1].map((bilgi, sira) => ({
              bilgi,
              yuzde: [28, 19, 21, 12, 8, 5, 3, 2, 1, 1][sira],
            })),
          },
        ]
      : []),
    ...oneCikan(
      'incelemeler',
      dilde(istek, 'Öne Çıkan İncelemeler', 'Top reviews', 'Seçilmiş Rəylər'),
    ),
    ...oneCikan(
      'alintilar',
      dilde(istek, 'Öne Çıkan Alıntılar', 'Top quotes', 'Seçilmiş Sitatlar'),
    ),
    ...(fiyatlar.length ? [{ renderTuru: 'alisverisKitap', fiyatlar }] : []),
    ...(yazar
      ? [
          {
            renderTuru: 'yazarHakkinda',
            oge: {
              item: { ...yazarKaydi(istek, yazar), kitapSayisi: yazar.kitapSayisi },
              kitaplarWidget: ayniYazar.length
                ? {
                    baslik: dilde(istek, 'Diğer kitapları', 'More books', 'Digər kitabları'),
                    bolum: 'kitaplar',
                    liste: ayniYazar.slice(0, 8).map((biri) => kitapKaydi(istek, biri)),
                  }
                : null,
            },
          },
        ]
      : []),
    {
      renderTuru: 'istatistikler',
      istatistikler: {
        sayilar,
        basimSayilar: [],
        cinsiyet: [
          { bilgi: 'Kadın', yuzde: 62.46 },
          { bilgi: 'Erkek', yuzde: 37.54 },
        ],
        yas: [
          ['0-12', 2],
          ['13-17', 11],
          ['18-24', 38],
          ['25-34', 29],
          ['35-44', 12],
          ['45-54', 5],
          ['55+', 3],
        ].map(([bilgi, yuzde]) => ({ bilgi, yuzde })),
      },
    },
    { renderTuru: 'benzerKitaplar', kitaplar: benzerler(istek, kitap).slice(0, 12) },
  ];
}

/**
 * Books by the same author are left out; the overview shows those in the author's own section.
 * genelBakis can use this constant although it stands above it, because it runs only once a
 * request arrives.
 */
const benzerler = (istek: Istek, kitap: OrnekKitap) =>
  kitaplar()
    .filter((biri) => biri.dil === kitap.dil && biri !== kitap && biri.yazar !== kitap.yazar)
    .map((biri) => kitapKaydi(istek, biri));

/**
 * Chooses the rows by section, with the overview as default. A section that matches none of the
 * checks ends in the list of editions.
 */
function satirlari(istek: Istek, kitap: OrnekKitap, baski?: OrnekBaski): object[] {
  const { bolum = 'genel-bakis', magazaId } = istek.alanlar;
  if (bolum === 'genel-bakis') return genelBakis(istek, kitap, baski);
  // hasOwn accepts only the listed keys, not names that every object inherits, such as
  // "constructor".
  if (Object.hasOwn(gonderiTurleri, bolum)) return kitabinGonderileri(istek, kitap, bolum);
  if (bolum === 'benzerKitaplar') return benzerler(istek, kitap);
  if (bolum === 'okurlar') {
    // Leaves out removed readers and about a third of the others: for book 19, those whose id is
    // divisible by 3.
    return okurlar()
      .filter(({ id, silinme }) => !silinme && (id + kitap.id) % 3 !== 1)
      .map((okur) => okurKaydi(istek, okur));
  }
  // suzVeSirala gets entries with an id and a name made of title and publisher; the edition
  // travels along in biri and is unwrapped afterwards.
  const aranan = kitap.baskilar.map((biri) => ({
    id: biri.id,
    adi: `${kitap.adi} ${biri.yayinevi}`,
    biri,
  }));
  // In the price section the later spread replaces renderTuru and adds the offers. In other
  // sections it spreads false, which adds nothing.
  return suzVeSirala(aranan, istek).map(({ biri }) => ({
    ...baskiAdi(istek, kitap, biri),
    ...(bolum === 'fiyatlar' && {
      renderTuru: 'alisverisKitapBaski',
      fiyatlar: fiyatlari(istek, kitap, biri, magazaId),
    }),
  }));
}

/**
 * Must equal the constant of the same name in kitaplar.ts, which the edition ids are built with.
 */
const BASKI = 1000;

export const yollar: Yollar = {
  kitapCek: (istek) => {
    const id = Number(istek.alanlar.id);
    const kitap = kitapBul(id);
    if (!kitap) {
      return {
        ...bulunamadi,
        hataMetni: dilde(istek, 'Kitap bulunamadı', 'Book not found', 'Kitab tapılmadı'),
      };
    }
    // Id 19 means the book itself and leaves this undefined, so the first edition is described;
    // 3019 picks the third. An edition number that the book lacks also falls back to the first.
    const baski = id > BASKI ? kitap.baskilar.find((biri) => biri.id === id) : undefined;
    return {
      ...sayfala(satirlari(istek, kitap, baski), istek),
      kitap: tamKitapKaydi(istek, kitap, baski),
      magazalar: magazalar.map(({ seo, baslik, id: no }) => ({
        seo,
        baslik,
        resim: tamAdres(istek, okurlar()[no * 3]?.resim ?? ''),
      })),
    };
  },
  kitapTakipEt: girisli(({ uye, alanlar }) => {
    // Resolving first turns an edition's id into the book's before it is stored.
    const kitap = kitapBul(Number(alanlar.id));
    if (!kitap) return bulunamadi;
    kitapTakipleri.cevir(uye, kitap.id);
    return {};
  }),
};
