/*
 * Builds the page of an author and lets members like or follow one. The page route finds the
 * author, chooses the rows by the section asked for (overview, posts or books) and returns one
 * page of them beside the author's full record. Liking and following share a factory that flips
 * the member's choice and sends back the button in its new state. Those choices are kept in
 * yazarSecimleri, and the record reads them again for each request, so its buttons and like count
 * follow.
 */
import { konuKaydi } from '../../feed/konuKaydi';
import { konular } from '../../feed/konular';
import { bulunamadi, dilde, girisli, type Istek, sayfala, type Yollar } from '../../istek';
import { sutunlari } from '../../librarian/formKayitlari';
import { gonderiKaydi } from '../../posts/gonderiKaydi';
import { gonderiler, type OrnekGonderi } from '../../posts/gonderiler';
import { metinKaydi } from '../../posts/metinKaydi';
import { takipler } from '../../readers/okurKaydi';
import { suzVeSirala } from '../../siralama';
import type { uyeSecimleri } from '../../uyeSecimleri';
import { kitapKaydi, yazarKaydi } from '../kitapKaydi';
import { kitapBul, kitaplar, type OrnekYazar, yazarlar } from '../kitaplar';
import { begenilenYazarlar, izlenenYazarlar } from './yazarSecimleri';
import { yazarYillari } from './yazarYillari';

/**
 * Either the slug or the id is enough. Without an id, Number(undefined) is NaN, which equals no
 * id, so only the slug can match. The first author in the list that fits one of the two is taken.
 */
const yazarBul = ({ alanlar }: Istek) =>
  yazarlar().find(({ id, seo_adi }) => seo_adi === alanlar.seo_adi || id === Number(alanlar.id));

/**
 * The result of varMi is a number here: 0 makes durum 1, which goes with the label in bir, and 1
 * makes it 2, which goes with iki. The follow button below counts the same way.
 */
const begeniButonu = (istek: Istek, { id }: OrnekYazar) => ({
  bir: dilde(istek, 'Beğen', 'Like', 'Bəyən'),
  iki: dilde(istek, 'Beğendin', 'Liked', 'Bəyəndin'),
  durum: begenilenYazarlar.varMi(istek.uye, id) + 1,
  link: `yazarBegen?id=${id}`,
});
const takipButonu = (istek: Istek, { id, adi }: OrnekYazar) => ({
  bir: dilde(istek, 'Takip Et', 'Follow', 'İzlə'),
  iki: dilde(istek, 'Takiptesin', 'Following', 'İzləyirsən'),
  durum: izlenenYazarlar.varMi(istek.uye, id) + 1,
  link: `yazarTakipEt?id=${id}`,
  onay: 2,
  onayYazisi: dilde(
    istek,
    `${adi} adlı yazarı takipten çıkmak istiyor musun?`,
    `Stop following ${adi}?`,
    `${adi} adlı müəllifi izləməyi dayandırmaq istəyirsən?`,
  ),
});

const eserleri = ({ id }: OrnekYazar) => kitaplar().filter(({ yazar }) => yazar?.id === id);

/**
 * The counts are derived from yazar.okudu: 300 readers give 100 ratings, 75 likes before fark is
 * added, and 6300 views. The translator tab appears for ids such as 3, 8 and 13, where the
 * remainder by 5 is 3. The id also picks up to two topics in the author's language: id 5 starts at
 * the third of them.
 */
function tamYazarKaydi(istek: Istek, yazar: OrnekYazar) {
  const kayit = yazarKaydi(istek, yazar);
  // An author without books leaves this undefined, and the two fields built from it with && stay
  // undefined too.
  const enCokOkunan = eserleri(yazar).toSorted((a, b) => b.okuduDuz - a.okuduDuz)[0];
  return {
    ...kayit,
    resimB: kayit.resim,
    enPopulerKitap: enCokOkunan && kitapKaydi(istek, enCokOkunan),
    enPopulerKitapTuru:
      enCokOkunan && dilde(istek, 'kitabının yazarı', 'is best known', 'kitabının müəllifi'),
    turler: [
      {
        baslik: dilde(istek, 'Yazar', 'Author', 'Müəllif'),
        filtreBaslik: dilde(istek, 'Kitapları', 'Books', 'Kitabları'),
        seo: 'kitaplar',
      },
      ...(yazar.id % 5 === 3
        ? [
            {
              baslik: dilde(istek, 'Çevirmen', 'Translator', 'Tərcüməçi'),
              filtreBaslik: dilde(istek, 'Çevirileri', 'Translations', 'Tərcümələri'),
              seo: 'cevirdigi-kitaplar',
            },
          ]
        : []),
    ],
    begeniButon: begeniButonu(istek, yazar),
    takipButon: takipButonu(istek, yazar),
    puan_kisiDuz: Math.round(yazar.okudu / 3),
    okuduDuz: yazar.okudu,
    begeniDuz: Math.round(yazar.okudu / 4) + begenilenYazarlar.fark(yazar.id),
    gosterimDuz: yazar.okudu * 21,
    konular: konular()
      .filter(({ dil }) => dil === yazar.dil)
      .slice(yazar.id % 3, (yazar.id % 3) + 2)
      .map((konu) => konuKaydi(istek, konu)),
  };
}

/**
 * Maps a section of the page to the turu of its posts. The page route also uses these keys to tell
 * whether a section holds posts at all, so a new key here is enough to turn a section from books
 * to posts.
 */
const gonderiTurleri: Record<string, string> = {
  incelemeler: 'yorumlar',
  alintilar: 'sozler',
  iletiler: 'duvar',
  videolar: 'videolar',
};
/**
 * An s without an entry here, which includes the two values that filter by member, falls back to a
 * comparison that returns 0; the sort is stable, so the posts keep their stored order.
 */
const gonderiSiralari: Record<string, (a: OrnekGonderi, b: OrnekGonderi) => number> = {
  'en-yeniler': (a, b) => b.tarihsaat - a.tarihsaat,
  'en-eskiler': (a, b) => a.tarihsaat - b.tarihsaat,
  'en-begenilenler': (a, b) => b.begeniSayisi - a.begeniSayisi,
};

function gonderileri(istek: Istek, yazar: OrnekYazar, bolum: string) {
  const { uye, alanlar } = istek;
  const { q = '', s = '' } = alanlar;
  return gonderiler()
    .filter(({ turu, kitapId, uyeId, yazi }) => {
      // A post belongs to an author through its book: kitapId leads to the book, and the book to
      // its writer. If no book or no writer is found, undefined differs from the author's id and
      // the post is left out.
      if (turu !== gonderiTurleri[bolum] || kitapBul(kitapId ?? 0)?.yazar?.id !== yazar.id) {
        return false;
      }
      // For a visitor uye?.id is undefined, which matches no writer of a post, so the list of
      // one's own posts is empty. The next line gives visitors an empty list of followed readers
      // as well.
      if (s === 'benimkiler' && uyeId !== uye?.id) return false;
      if (s === 'sadece-takip-ettiklerim' && !(uye && takipler(uye).has(uyeId))) return false;
      // Both sides are lowered by Turkish rules, under which "I" becomes "ı" and "İ" becomes "i";
      // lowering just one of them so would miss matches. An empty q is contained in every text, so
      // it filters nothing.
      return yazi.toLocaleLowerCase('tr').includes(q.toLocaleLowerCase('tr'));
    })
    .toSorted(gonderiSiralari[s] ?? (() => 0))
    .map((gonderi) => gonderiKaydi(istek, gonderi));
}

function kitaplari(istek: Istek, yazar: OrnekYazar, bolum: string) {
  // Every section that is neither the overview nor posts arrives here, an empty one included. Only
  // "kitaplar" lists the author's own books; the others get a sample of all books, those with ids
  // such as 2, 11 and 20.
  const eserler =
    bolum === 'kitaplar' ? eserleri(yazar) : kitaplar().filter(({ id }) => id % 9 === 2);
  const sirali = suzVeSirala(eserler, istek);
  const { s } = istek.alanlar;
  // These orders are applied after suzVeSirala and so replace the order it gave, while books that
  // compare equal keep it. An s other than these three leaves its result as it is.
  if (s === 'alfabetik') sirali.sort((a, b) => a.adi.localeCompare(b.adi));
  if (s === 'ilk-yayin') sirali.sort((a, b) => Number(a.yil) - Number(b.yil));
  if (s === 'yeni-cikanlar') sirali.sort((a, b) => Number(b.yil) - Number(a.yil));
  return sirali.map((kitap) => kitapKaydi(istek, kitap));
}

/**
 * Returns the rows in the order in which the page shows them: the author's details, the books,
 * highlighted quotes and reviews if there are some, and the figures about readers.
 */
function genelBakis(istek: Istek, yazar: OrnekYazar): object[] {
  const eserler = eserleri(yazar);
  const tur = dilde(istek, 'eserleriyle tanınır', 'is known for', 'əsərləri ilə tanınır');
  const adlar = eserler.map(({ adi }) => `{${adi}}`).join(', ');
  const hayati = dilde(
    istek,
    `**${yazar.adi}**, ${adlar} gibi ${tur}. Yazdıkları bugün de elden ele dolaşıyor; okurlar en çok sade dilini ve unutulmayan kişilerini seviyor.`,
    `**${yazar.adi}** ${tur} ${adlar}. Readers still pass the books on, for their plain words and for people one does not forget.`,
    `**${yazar.adi}** ${adlar} kimi ${tur}. Yazdıqları bu gün də əldən-ələ gəzir.`,
  );
  // An author without an entry leaves both years undefined, which the defaults of yerVeYil turn
  // into empty text.
  const [dogum, olum] = yazarYillari[yazar.adi] ?? [];
  // What librarians have written stands before what the sample tells by itself.
  const s = sutunlari('yazarlar', yazar.id);
  // Empty parts are dropped before joining, so no comma is left over: "Bursa" and "1901" give
  // "Bursa, 1901", and a year by itself gives "1901".
  const yerVeYil = (yer = '', yil = '') => [yer, yil].filter(Boolean).join(', ');
  // At most two posts stand between a heading and a button to the whole section. Without posts the
  // result is an empty list, so that neither heading nor button stands alone.
  const oneCikan = (bolum: string, baslik: string, hepsi: string) => {
    // Only the language is kept from the request's fields. With q or s passed on, a search or an
    // order meant for another section would change the highlights.
    const liste = gonderileri({ ...istek, alanlar: { hl: istek.alanlar.hl ?? '' } }, yazar, bolum);
    return liste.length
      ? [
          { renderTuru: 'baslik', baslik, bolum },
          ...liste.slice(0, 2),
          { renderTuru: 'buton', baslik: hepsi, bolum },
        ]
      : [];
  };
  // The librarians' bilgi, tamadi and sifat give way to the sample when they are empty, because of
  // ||. The years use ??, so an empty year that is stored stays empty and only a missing one is
  // replaced. The sample biography is left out for an author without books, as its sentence needs
  // their names.
  return [
    {
      renderTuru: 'yazarBilgiler',
      veri: {
        bilgiParse: metinKaydi(
          istek,
          s.bilgi || (eserler.length ? hayati : ''),
          `yazar-${yazar.id}`,
        )[1],
        tamadi: s.tamadi || yazar.adi,
        sifat: s.sifat || yazarKaydi(istek, yazar).turlerAdi,
        dogum: yerVeYil(s.dogumyeri, s.dogumYili ?? dogum),
        olum: yerVeYil(s.olumyeri, s.olumYili ?? olum),
        siralamalar: [
          {
            baslik: dilde(
              istek,
              `En çok okunan ${yazar.id}. yazar`,
              `No. ${yazar.id} most read author`,
              `Ən çox oxunan ${yazar.id}. müəllif`,
            ),
            link: { sayfa: 'yazarlar', params: {} },
          },
        ],
      },
    },
    {
      renderTuru: 'icerikWidget',
      baslik: dilde(istek, 'Kitapları', 'Books', 'Kitabları'),
      bolum: 'kitaplar',
      liste: eserler.map((kitap) => kitapKaydi(istek, kitap)),
    },
    ...oneCikan(
      'alintilar',
      dilde(istek, 'Öne Çıkan Alıntılar', 'Top quotes', 'Seçilmiş Sitatlar'),
      dilde(istek, 'Bütün alıntılar', 'All quotes', 'Bütün sitatlar'),
    ),
    ...oneCikan(
      'incelemeler',
      dilde(istek, 'Öne Çıkan İncelemeler', 'Top reviews', 'Seçilmiş Rəylər'),
      dilde(istek, 'Bütün incelemeler', 'All reviews', 'Bütün rəylər'),
    ),
    {
      renderTuru: 'yazarHakkinda',
      veri: {
        sayilar: [
          dilde(
            istek,
            `${yazar.okudu} okur okudu`,
            `Read by ${yazar.okudu}`,
            `${yazar.okudu} oxucu oxudu`,
          ),
          dilde(
            istek,
            `${Math.round(yazar.okudu / 2)} okur okuyacak`,
            `${Math.round(yazar.okudu / 2)} want to read`,
            `${Math.round(yazar.okudu / 2)} oxucu oxuyacaq`,
          ),
        ],
        istatistikler: {
          cinsiyet: [
            { bilgi: 'Kadın', yuzde: 58.2 },
            { bilgi: 'Erkek', yuzde: 41.8 },
          ],
          yas: [
            ['13-17', 14],
            ['18-24', 34],
            ['25-34', 27],
            ['35-44', 15],
            ['45+', 10],
          ].map(([bilgi, yuzde]) => ({ bilgi, yuzde })),
        },
      },
    },
  ];
}

/**
 * The secimler and the butonu passed in must belong together: the route flips the choice in the
 * first and reports it through the second.
 */
const ceviren = (secimler: ReturnType<typeof uyeSecimleri<number>>, butonu: typeof begeniButonu) =>
  girisli((istek) => {
    const yazar = yazarBul(istek);
    if (!yazar) return bulunamadi;
    // The flip has to come before the button is built, or the answer would show the state that was
    // just left.
    secimler.cevir(istek.uye, yazar.id);
    return { yeniButon: butonu(istek, yazar) };
  });

export const yollar: Yollar = {
  yazarCekV2: (istek) => {
    const yazar = yazarBul(istek);
    const { bolum = '' } = istek.alanlar;
    if (!yazar) {
      const kritikHata = dilde(
        istek,
        'Böyle bir yazar yok.',
        'There is no such author.',
        'Belə bir müəllif yoxdur.',
      );
      return { ...bulunamadi, kritikHata };
    }
    // The order of the tests matters: the overview is not a key of gonderiTurleri and would
    // otherwise fall through to the books. All rows are built first and then cut to a page by
    // sayfala, while the author's record goes out with each page.
    const satirlar =
      bolum === 'genel-bakis'
        ? genelBakis(istek, yazar)
        : bolum in gonderiTurleri
          ? gonderileri(istek, yazar, bolum)
          : kitaplari(istek, yazar, bolum);
    return { yazar: tamYazarKaydi(istek, yazar), ...sayfala(satirlar, istek) };
  },
  yazarBegen: ceviren(begenilenYazarlar, begeniButonu),
  yazarTakipEt: ceviren(izlenenYazarlar, takipButonu),
};
