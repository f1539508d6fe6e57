/*
 * Serves the links that readers show on their profiles, and counts how often these are seen and
 * clicked. All links sit in one shared array, and the order of a reader's own entries in it is the
 * order they are shown in. Routes that change links look them up by owner, edit the array in place
 * and answer with the owner's whole list, rebuilt by baglantilari. The counters are kept per
 * reader, not per link.
 */
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, yazarlar } from '../books/kitaplar';
import { durumParcasi } from '../durumParcasi';
import { bulunamadi, girisli, hatali, type Istek, type Yollar } from '../istek';
import { gonderiBul } from '../posts/gonderiler';
import { okurKaydi } from './okurKaydi';
import { type OrnekOkur, okurBul } from './okurlar';

type OrnekBaglanti = { id: number; uyeId: number; tur: string; deger: string; baslik: string };

const basliklar = {
  tr: ['Okuma köşem', 'Bu ay kulüpte', 'Okuma günlüğüm', 'Okurken çalanlar'],
  en: ['My reading corner', 'In our club this month', 'My reading diary', 'Music to read to'],
  az: ['Oxu guşəm', 'Bu ay klubda', 'Oxu gündəliyim', 'Oxuyarkən dinlədiklərim'],
};

/**
 * Each row is type, value and an optional title; a missing title becomes an empty string. For
 * books, authors, readers and posts the value is an id, which baglantiKaydi later resolves.
 */
function ornekler(uyeId: number): Omit<OrnekBaglanti, 'id'>[] {
  const [kose = '', kulup, gunluk, muzik] = basliklar[okurBul(uyeId)?.dil ?? 'tr'];
  return [
    ['instagram', `@kitap.${uyeId}`],
    ['baslik', kose],
    ['kitap', '4', kulup],
    ['baglanti', 'https://example.com/okuma-gunlugu', gunluk],
    ['lirevo', '10'],
    ['gonderi', '1'],
    ['yazar', '3'],
    ['spotify', 'https://example.com/calma-listesi', muzik],
  ].map(([tur = '', deger = '', baslik = '']) => ({ uyeId, tur, deger, baslik }));
}

/**
 * Readers 1 and 3 get all eight samples, the others the first uyeId % 7: two for 9, one for 15,
 * none for 21. Ids are given after flattening, so they run from 1 to 19 across all readers.
 */
const baglantilar = durumParcasi(() =>
  [1, 3, 9, 15, 21]
    .flatMap((uyeId) => ornekler(uyeId).slice(0, uyeId < 4 ? undefined : uyeId % 7))
    .map((baglanti, sira): OrnekBaglanti => ({ ...baglanti, id: sira + 1 })),
);
const sayilar = durumParcasi(() => new Map<number, { gosterim: number; tiklama: number }>());
const sayilari = (uyeId: number) => {
  // The starting counts are stored before they are returned, so a caller's ++ on the object lasts.
  // A reader's first click makes tiklama 38.
  const kayit = sayilar().get(uyeId) ?? { gosterim: 214, tiklama: 37 };
  sayilar().set(uyeId, kayit);
  return kayit;
};

function baglantiKaydi(istek: Istek, { uyeId: _uyeId, ...baglanti }: OrnekBaglanti) {
  const { tur, deger } = baglanti;
  // Drops everything up to the last slash, so a bare 12 and a link ending in /12 both give 12.
  // Other text gives NaN, which finds nothing, and the link is then sent without a nested record.
  const no = Number(deger.replace(/.*\//, ''));
  const kitap = tur === 'kitap' ? kitapBul(no) : undefined;
  const yazar = tur === 'yazar' ? yazarlar().find(({ id }) => id === no) : undefined;
  const okur = tur === 'lirevo' ? okurBul(no) : undefined;
  const gonderi = tur === 'gonderi' ? gonderiBul(no) : undefined;
  // A post is attached only when its writer is found as well, because the nested record needs
  // both.
  const yazan = gonderi && okurBul(gonderi.uyeId);
  return {
    ...baglanti,
    ...(kitap && { kitap: kitapKaydi(istek, kitap) }),
    ...(yazar && { yazar: yazarKaydi(istek, yazar) }),
    ...(okur && { okur: okurKaydi(istek, okur) }),
    ...(yazan && { gonderi: { id: gonderi.id, uye: okurKaydi(istek, yazan) } }),
  };
}

export const baglantilari = (istek: Istek, { id }: Pick<OrnekOkur, 'id'>) =>
  baglantilar()
    .filter(({ uyeId }) => uyeId === id)
    .map((baglanti) => baglantiKaydi(istek, baglanti));

/**
 * Types whose value must be a web link when a member sends it; other types may hold a bare id or a
 * name.
 */
const adresIsteyenler = new Set(['baglanti', 'gonderi', 'linkedin', 'spotify', 'youtube']);

/**
 * Gives the error answer, or undefined when the fields will do. Callers must return the error
 * before they touch the list.
 */
function denetle(istek: Istek) {
  const { tur, deger } = istek.alanlar;
  if (!tur || !deger) {
    return hatali(
      istek,
      'Lütfen bir değer giriniz.',
      'Please enter something.',
      'Zəhmət olmasa bir dəyər yazın.',
    );
  }
  if (adresIsteyenler.has(tur) && !/^https?:\/\//.test(deger)) {
    return hatali(
      istek,
      'Lütfen http ile başlayan bir bağlantı girin.',
      'Please enter a link that starts with http.',
      'Zəhmət olmasa http ilə başlayan bir keçid yazın.',
    );
  }
  return undefined;
}

/**
 * Matching the owner as well as the id keeps members from changing each other's links: a foreign
 * id ends in bulunamadi, like an unknown one.
 */
const benimki = (uye: OrnekOkur, id: unknown) =>
  baglantilar().find((biri) => biri.uyeId === uye.id && biri.id === Number(id));

export const yollar: Yollar = {
  'v2/uyeler/baglantilar/cek': girisli((istek) => ({ cek: baglantilari(istek, istek.uye) })),
  'v2/uyeler/baglantilar/ekle': girisli((istek) => {
    const { uye, alanlar } = istek;
    const kusur = denetle(istek);
    if (kusur) return kusur;
    const { tur = '', deger = '', baslik = '' } = alanlar;
    const id = Math.max(0, ...baglantilar().map((biri) => biri.id)) + 1;
    baglantilar().push({ id, uyeId: uye.id, tur, deger, baslik });
    return { cek: baglantilari(istek, uye) };
  }),
  'v2/uyeler/baglantilar/duzenle': girisli((istek) => {
    const { uye, alanlar } = istek;
    const eski = benimki(uye, alanlar.id);
    if (!eski) return bulunamadi;
    const kusur = denetle(istek);
    if (kusur) return kusur;
    // Changes the stored object itself, so the link keeps its id, type and place. A title left out
    // is cleared.
    Object.assign(eski, { deger: alanlar.deger, baslik: alanlar.baslik ?? '' });
    return { cek: baglantilari(istek, uye) };
  }),
  'v2/uyeler/baglantilar/sil': girisli((istek) => {
    const silinen = benimki(istek.uye, istek.alanlar.id);
    if (!silinen) return bulunamadi;
    baglantilar().splice(baglantilar().indexOf(silinen), 1);
    return { cek: baglantilari(istek, istek.uye) };
  }),
  // Both links of a swap are sent, each with its new place.
  'v2/uyeler/baglantilar/siraDuzenle': girisli((istek) => {
    const { uye, alanlar } = istek;
    const tasinan = benimki(uye, alanlar.id);
    if (!tasinan) return bulunamadi;
    // The moved link is taken out first, so sira counts places among the remaining ones. With A,
    // B, C, moving A to 1 puts it into B, C and gives B, A, C.
    const benimkiler = baglantilar().filter((biri) => biri.uyeId === uye.id && biri !== tasinan);
    benimkiler.splice(Number(alanlar.sira), 0, tasinan);
    const digerleri = baglantilar().filter((biri) => biri.uyeId !== uye.id);
    // The member's links all move behind everybody else's. That is harmless, as only the order
    // within one reader is ever shown.
    baglantilar().splice(0, Number.POSITIVE_INFINITY, ...digerleri, ...benimkiler);
    return { cek: baglantilari(istek, uye) };
  }),
  'v2/uyeler/baglantilar/tiklamaEkle': ({ alanlar }) => {
    const baglanti = baglantilar().find(({ id }) => id === Number(alanlar.id));
    // The id here is a link's, and the click goes to its owner's count. An unknown link is
    // ignored.
    if (baglanti) sayilari(baglanti.uyeId).tiklama++;
    return {};
  },
  'v2/uyeler/baglantilar/gosterimEkle': ({ alanlar }) => {
    // Unlike for clicks, the id here is the reader's own.
    sayilari(Number(alanlar.id)).gosterim++;
    return {};
  },
  'v2/uyeler/baglantilar/istatistikler': girisli(({ alanlar }) => ({
    istatistikler: sayilari(Number(alanlar.id)),
  })),
};
