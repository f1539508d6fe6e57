/*
 * Serves two private lists of a member: the posts in a folder, and everything the member has
 * saved. Folders are flags in `gonderiAyarlari`, kept apart from the posts themselves; `baslangic`
 * adds sample posts and then sets those flags. Saved items are kept as text keys, which
 * `kayitliSatir` turns back into books, authors, readers or posts when the list is asked for.
 */
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, yazarlar } from '../books/kitaplar';
import { girisli, type Istek, sayfala, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { gonderiAyarla, gonderiAyarlari } from './gonderiAyarlari';
import { gonderiKaydi, kaydedilenler, kayitAnahtari } from './gonderiKaydi';
import { gonderiEkle, gonderiler } from './gonderiler';

const GUN = 24 * 3600;

/** What members keep for themselves (archived), or for the readers of a topic. */
const ornekler: [uyeId: number, klasor: 'isArsiv' | 'isKonuyaOzgu', yazi: string][] = [
  [1, 'isArsiv', 'Bu yıl elli kitap okuyacağım. Buraya yazıyorum ki kaçış olmasın.'],
  [1, 'isArsiv', 'Kitap kulübüne yeni arkadaş arıyoruz. İlk buluşma cumartesi, saat üçte.'],
  [1, 'isKonuyaOzgu', 'Çeviri şiirde ses mi önce gelir, anlam mı? Ben hâlâ karar veremedim.'],
  [2, 'isArsiv', 'Sahafta bulduğum ilk baskı meğer üçüncü baskıymış. Yine de güzel.'],
  [3, 'isArsiv', 'Giving up on my to-read pile. It has started to lean towards the bed.'],
  [3, 'isKonuyaOzgu', 'Which translation of the Russians do you hand to a first-time reader?'],
  [4, 'isArsiv', 'Bu həftə heç nə oxumadım. Utanıram, amma həqiqət budur.'],
];

/**
 * Ids run from 9300 to 9306 and the dates from 200 to 254 days back. Naming the id also keeps
 * `gonderiEkle` from marking these posts as new.
 */
export const baslangic = () => {
  ornekler.forEach(([uyeId, klasor, yazi], sira) => {
    const gonderi = gonderiEkle({
      id: 9300 + sira,
      turu: 'duvar',
      uyeId,
      yazi,
      konuId: klasor === 'isKonuyaOzgu' ? 1 : undefined,
      tarihsaat: Math.floor(Date.now() / 1000) - (200 + sira * 9) * GUN,
      begeniSayisi: 3 + sira * 4,
    });
    // The flag is set by id, so the post has to exist first. The folder names in `ornekler` are
    // the very fields that `klasordekiler` reads.
    gonderiAyarla(gonderi.id, { [klasor]: 1 });
  });
};

/** The posts in one of a member's folders. */
export const klasordekiler = (uyeId: number, klasor: string) =>
  gonderiler().filter((gonderi) => {
    // Requests say `arsiv` where the flag is called `isArsiv`; any other folder name reads
    // `isKonuyaOzgu`.
    const { isArsiv, isKonuyaOzgu } = gonderiAyarlari(gonderi.id);
    return gonderi.uyeId === uyeId && !!(klasor === 'arsiv' ? isArsiv : isKonuyaOzgu);
  });

/**
 * Kinds not named here, such as `duvar`, fall under `iletiler`.
 */
const gonderiBolumleri = new Map([
  ['yorumlar', 'incelemeler'],
  ['sozler', 'alintilar'],
]);

/** A saved item: its section and its row. */
function kayitliSatir(istek: Istek, anahtar: string): [bolum: string, satir?: object] {
  // A key such as `kitaplar:12` splits into its kind and the text `12`, hence the `Number` calls
  // below.
  const [turu = '', id] = anahtar.split(':');
  if (turu === 'kitaplar') {
    const kitap = kitapBul(Number(id));
    // If the book is gone the row is undefined, and the caller leaves it out.
    return [turu, kitap && kitapKaydi(istek, kitap)];
  }
  if (turu === 'yazarlar') {
    const yazar = yazarlar().find((biri) => biri.id === Number(id));
    return [turu, yazar && yazarKaydi(istek, yazar)];
  }
  if (turu === 'uyeler') {
    const okur = okurBul(Number(id));
    return ['okurlar', okur && okurKaydi(istek, okur)];
  }
  // Posts are matched by building each one's key again, so `kayitAnahtari` alone decides how such
  // a key looks.
  const gonderi = gonderiler().find((biri) => kayitAnahtari(istek, biri) === anahtar);
  return [gonderiBolumleri.get(turu) ?? 'iletiler', gonderi && gonderiKaydi(istek, gonderi)];
}

export const yollar: Yollar = {
  'v2/gonderiler/diger/liste': girisli((istek) => {
    const { klasor = '' } = istek.alanlar;
    const satirlar = klasordekiler(istek.uye.id, klasor).map((gonderi) => ({
      ...gonderiKaydi(istek, gonderi),
      yer: klasor,
    }));
    return sayfala(satirlar, istek);
  }),
  kaydedilenler: girisli((istek) => {
    const { bolum = 'kesfet' } = istek.alanlar;
    // Reversed, so the key that stands last in the set comes first. The section `kesfet` takes
    // every row that still exists; `okurlar`, for example, keeps only rows from `uyeler` keys.
    const satirlar = [...kaydedilenler.kumesi(istek.uye)]
      .toReversed()
      .map((anahtar) => kayitliSatir(istek, anahtar))
      .flatMap(([bolumu, satir]) => (satir && ['kesfet', bolumu].includes(bolum) ? satir : []));
    return sayfala(satirlar, istek);
  }),
};
