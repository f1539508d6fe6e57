/*
 * Answers searches, keeps each member's recent ones and looks up scanned codes. A search picks its
 * section by name, gets the full list of matching records from it and pages that list afterwards.
 * Recent searches live in one array per member that is edited in place, so it must not be replaced
 * by a new one.
 */
import type { AramaItem } from '../../src/forms/search/AramaItem';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitaplar, yazarlar } from '../books/kitaplar';
import { uyeParcasi } from '../durumParcasi';
import { kayitlar } from '../forms/arama';
import { bulunamadi, girisli, hatali, type Istek, sayfala, type Yollar } from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiler } from '../posts/gonderiler';
import { okurKaydi, takipler } from '../readers/okurKaydi';
import { okurlar } from '../readers/okurlar';
import { dilindekilerOnce, suzVeSirala } from '../siralama';
import { konuKaydi } from './konuKaydi';
import { konular } from './konular';

const EN_COK_SON_ARAMA = 20;
const sonAramalar = uyeParcasi<AramaItem[]>(() => []);

function sonAramaKaydi(istek: Istek, turu: string, icerikId: string): AramaItem {
  // A plain text search has no record behind it, so the text serves as id, name and title alike.
  if (turu === 'arama') {
    return { turu, id: icerikId, name: icerikId, icerik: { id: icerikId, baslik: icerikId } };
  }
  // The own-property check keeps names such as constructor from reaching what every object
  // inherits.
  const liste = Object.hasOwn(kayitlar, turu) ? kayitlar[turu]?.(istek) : undefined;
  // Ids are compared as text because icerikId comes from the request. With no match the entry is
  // still made, with icerik undefined.
  const icerik = liste?.find(({ id }) => String(id) === icerikId);
  return { turu, id: icerikId, icerik };
}

/** Posts of one section: the words of a text stand in them or in their book's name. */
function gonderiBul(istek: Istek, turu?: string) {
  const { q = '', s } = istek.alanlar;
  // Hyphens count as spaces, so suç-ve-ceza finds "Suç ve Ceza". An empty text matches every post.
  const aranan = q.toLocaleLowerCase('tr').replaceAll('-', ' ');
  const { uye } = istek;
  // For a guest both the own and the followed filter leave nothing.
  const secilen = gonderiler()
    .filter((gonderi) => !turu || gonderi.turu === turu)
    .filter(({ uyeId }) => s !== 'benimkiler' || uyeId === uye?.id)
    .filter(({ uyeId }) => s !== 'sadece-takip-ettiklerim' || (!!uye && takipler(uye).has(uyeId)))
    .filter(({ yazi, kitapId }) => {
      // Posts without a book find none here and are matched by their own words alone.
      const kitap = kitaplar().find(({ id }) => id === kitapId);
      return `${yazi} ${kitap?.adi ?? ''} ${kitap?.yazar?.adi ?? ''}`
        .toLocaleLowerCase('tr')
        .includes(aranan);
    })
    .toSorted((a, b) => (s === 'en-eskiler' ? a.id - b.id : b.id - a.id));
  return secilen.map((gonderi) => gonderiKaydi(istek, gonderi));
}

const bolumler: Record<string, (istek: Istek) => object[]> = {
  // Up to three books lead, followed by the matching posts of every kind.
  kesfet: (istek) => [
    ...suzVeSirala(dilindekilerOnce(kitaplar(), istek), istek)
      .slice(0, 3)
      .map((kitap) => kitapKaydi(istek, kitap)),
    ...gonderiBul(istek),
  ],
  kitaplar: (istek) =>
    suzVeSirala(dilindekilerOnce(kitaplar(), istek), istek).map((kitap) =>
      kitapKaydi(istek, kitap),
    ),
  yazarlar: (istek) =>
    suzVeSirala(dilindekilerOnce(yazarlar(), istek), istek).map((yazar) =>
      yazarKaydi(istek, yazar),
    ),
  // Closed accounts are taken out after the search, so they never show up as results.
  okurlar: (istek) =>
    suzVeSirala(okurlar(), istek)
      .filter(({ silinme }) => !silinme)
      .map((okur) => okurKaydi(istek, okur)),
  konular: (istek) =>
    suzVeSirala(dilindekilerOnce(konular(), istek), istek).map((konu) => konuKaydi(istek, konu)),
  incelemeler: (istek) => gonderiBul(istek, 'yorumlar'),
  alintilar: (istek) => gonderiBul(istek, 'sozler'),
  iletiler: (istek) => gonderiBul(istek, 'duvar'),
};

export const yollar: Yollar = {
  arama: (istek) => {
    const { bolum = '', q = '', sayfa = '1' } = istek.alanlar;
    const bul = Object.hasOwn(bolumler, bolum) ? bolumler[bolum] : undefined;
    // An unknown section is answered as not found rather than with an empty list.
    if (!bul) return bulunamadi;
    return {
      ...sayfala(bul(istek), istek),
      ...(q && sayfa === '1' && { sonAramaItem: sonAramaKaydi(istek, 'arama', q) }),
    };
  },
  sonAramalar: girisli((istek) => {
    const { islem, turu = '', icerikId = '' } = istek.alanlar;
    const liste = sonAramalar(istek.uye);
    if (islem === 'cek') return { liste };
    // Emptying the array in place keeps the stored list the same object. The search below then
    // finds nothing to remove.
    if (islem === 'temizle') liste.length = 0;
    // Removing an equal entry first means that adding it again moves it to the front without a
    // duplicate. Any other action with a match just deletes it.
    const sira = liste.findIndex((item) => item.turu === turu && String(item.id) === icerikId);
    if (sira >= 0) liste.splice(sira, 1);
    if (islem === 'ekle') {
      liste.unshift(sonAramaKaydi(istek, turu, icerikId));
      // The smaller of the two lengths is used, since setting a larger one would stretch the array
      // with holes. A 21st entry pushes out the oldest.
      liste.length = Math.min(liste.length, EN_COK_SON_ARAMA);
    }
    return {};
  }),
  /** Any 13 digits are a book; a QR code holds an address, of a reader of ours or of anything. */
  isbnAra: (istek) => {
    const { kod = '' } = istek.alanlar;
    if (/^\d{13}$/.test(kod)) {
      const hepsi = kitaplar();
      // The last three digits wrap around the list: with 50 books, a code ending in 123 gives
      // index 23. The same code gives the same book while the list is unchanged.
      const kitap = hepsi[Number(kod.slice(-3)) % hepsi.length];
      return kitap ? { kitap: kitapKaydi(istek, kitap) } : bulunamadi;
    }
    // Readers are tried before plain addresses, because a profile address would also pass the http
    // test below.
    const okur = okurlar().find(({ kadi }) => kod === kadi || kod.endsWith(`/${kadi}`));
    if (okur) return { okur: okurKaydi(istek, okur) };
    if (/^https?:/.test(kod)) return { url: kod };
    return hatali(
      istek,
      'Bu kodla bir kayıt bulunamadı.',
      'Nothing was found for this code.',
      'Bu kodla heç nə tapılmadı.',
    );
  },
};
