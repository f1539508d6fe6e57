/*
 * Answers the librarians' book forms: what a form opens with, the values of a book, and the adding
 * and editing of books and editions. A save goes two ways: kitabaYaz changes the book that readers
 * see, and formuKaydet keeps the raw columns and logs the change. When a form is filled again,
 * kitapSutunlari derives columns from the book and lays the kept ones on top. An edition lives in
 * its book's baskilar and has an id of its own.
 */
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitapBul, kitaplar, type OrnekKitap, yazarlar } from '../books/kitaplar';
import { kayitlar } from '../forms/arama';
import { kitapTurleri } from '../forms/ornekSecenekler';
import { bulunamadi, dilde, girisli, type Istek, type Yollar } from '../istek';
import { seoAdi } from '../seoAdi';
import { formuKaydet, sutunlari } from './formKayitlari';
import { roller } from './formRolleri';
import { istekBul, istekKaydi } from './istekKaydi';
import { kutuphaneciMi } from './kutuphaneciler';

/**
 * Added editions get ids built from this step and the book's id, so they stay apart only while
 * book ids are below 1000.
 */
const BASKI = 1000;

const yetkiYok = (istek: Istek) => ({
  hata: 1,
  hataMesaji: dilde(
    istek,
    'Bu işlem için kütüphaneci olmalısınız.',
    'Only librarians can do this.',
    'Bunun üçün kitabxanaçı olmalısınız.',
  ),
});

/** Records that a picker starts with, found by their ids. */
const secilenler = (istek: Istek, turu: string, idler: string | number = '') => {
  // Several ids may come joined by commas, so "3,7" finds two records. They are compared as text
  // and come back in the picker's order, not in that of idler.
  const aranan = String(idler).split(',');
  return (kayitlar[turu]?.(istek) ?? []).filter(({ id }) => aranan.includes(String(id)));
};

/**
 * Ids of the picker's records by language code; they must match the ids that kayitlar uses.
 */
const diller = { tr: 1, az: 2, en: 3 };
const ulkeler = { tr: 1, az: 2, en: 3 };

function kitapSutunlari(kitap: OrnekKitap, id: number): Record<string, string> {
  // An id that is no edition's falls back to the first edition.
  const baski = kitap.baskilar.find((biri) => biri.id === id) ?? kitap.baskilar[0];
  // Turns a missing value into empty text, where String alone would give "undefined".
  const yazi = (deger: unknown) => String(deger ?? '');
  // A year that is not all digits is left blank. The kinds count from 1, so the first gives "1"
  // and an unknown one "0". The kept columns are spread last so that they win over the derived
  // ones.
  return {
    adi: kitap.adi,
    yazarid: yazi(kitap.yazar?.id),
    baskiyili: yazi(baski?.baskiYili),
    ilkBaskiYili: /^\d+$/.test(kitap.yil) ? kitap.yil : '',
    sayfasayisi: yazi(baski?.sayfaSayisi),
    yayinevi: yazi(baski?.yayinevi),
    dilId: yazi(diller[kitap.dil]),
    ulkeId: yazi(ulkeler[kitap.dil]),
    formatId: '1',
    kid: yazi(1 + kitapTurleri.findIndex(([, tur]) => tur === kitap.tur)),
    bilgi: kitap.tanitim,
    ...sutunlari('kitaplar', id),
  };
}

/** Lays the columns that readers see over the book itself. */
function kitabaYaz(kitap: OrnekKitap, id: number, s: Record<string, string>) {
  // The column may hold several authors joined by commas, but the book has room for one, so the
  // first is taken. An unknown id leaves the book without an author.
  const yazar = yazarlar().find((biri) => String(biri.id) === s.yazarid?.split(',')[0]);
  // A new edition leaves its book as it is.
  if (!Number(s.ustbaskiıd)) {
    Object.assign(kitap, { adi: s.adi, tanitim: s.bilgi ?? '', yil: s.ilkBaskiYili, yazar });
  }
  const baski = kitap.baskilar.find((biri) => biri.id === id);
  if (!baski) return;
  baski.yayinevi = s.yayinevi ?? '';
  // A blank, zero or unreadable number keeps the edition's old value, while a missing publisher
  // above empties it.
  baski.baskiYili = Number(s.baskiyili) || baski.baskiYili;
  baski.sayfaSayisi = Number(s.sayfasayisi) || baski.sayfaSayisi;
}

const yeniBaski = (id: number) => ({
  id,
  yayinevi: '',
  baskiNo: 1,
  baskiYili: new Date().getFullYear(),
  sayfaSayisi: 0,
  okunmaSayisi: 0,
});

function yeniKitap({ hl = 'tr' }: Record<string, string>): OrnekKitap {
  // One above the highest id in use. The 0 makes the first id 1 when there are no books.
  const id = 1 + Math.max(0, ...kitaplar().map((kitap) => kitap.id));
  const kitap: OrnekKitap = {
    id,
    adi: '',
    seo_adi: '',
    dil: hl === 'en' || hl === 'az' ? hl : 'tr',
    yazar: undefined,
    yil: '',
    tur: 'Roman',
    sahne: 'desen',
    tanitim: '',
    resim: `/resimler/kitaplar/${id}.svg`,
    puan: '0',
    okuduDuz: 0,
    sayfaSayisi: 0,
    baskilar: [yeniBaski(id)],
  };
  // The book is listed while still blank; the caller has to fill in its columns.
  kitaplar().push(kitap);
  return kitap;
}

export const yollar: Yollar = {
  'kutuphanecilik/kitaplar/formOncesi': girisli((istek) => {
    if (!kutuphaneciMi(istek.uye)) return yetkiYok(istek);
    const { ustBaskiId, istekId, yazarId } = istek.alanlar;
    const ustBaski = kitapBul(Number(ustBaskiId));
    const kayit = istekBul(istekId);
    const yazar = yazarlar().find(({ id }) => id === Number(yazarId));
    return {
      liste: roller(istek),
      ...(Number(ustBaskiId) && ustBaski && { ustBaski: kitapKaydi(istek, ustBaski) }),
      ...(kayit && { istek: istekKaydi(istek, kayit) }),
      varsayilanDil: secilenler(istek, 'dil', 1),
      varsayilanUlke: secilenler(istek, 'ulke', 1),
      varsayilanYazar: yazar ? [yazarKaydi(istek, yazar)] : [],
      formatlar: [
        dilde(istek, 'Karton kapak', 'Paperback', 'Yumşaq üzlük'),
        dilde(istek, 'Ciltli', 'Hardcover', 'Bərk üzlük'),
        dilde(istek, 'E-kitap', 'E-book', 'E-kitab'),
        dilde(istek, 'Sesli kitap', 'Audiobook', 'Səsli kitab'),
      ].map((baslik, sira) => ({ id: sira + 1, baslik })),
    };
  }),
  'kutuphanecilik/kitaplar/bilgi': girisli((istek) => {
    const id = Number(istek.alanlar.id);
    const kitap = kitapBul(id);
    if (!kitap) return bulunamadi;
    // istekId is among the kept columns and is taken out here, so that an earlier request's id
    // does not return with the form.
    const { bilgi, istekId: _istek, ...s } = kitapSutunlari(kitap, id);
    // Each role's authors go under the column's name with "-veri" added, beside the plain column
    // of ids from s.
    return {
      ...s,
      id,
      bilgiMetin: bilgi,
      ...Object.fromEntries(
        roller(istek).map(({ sutun }) => [
          `${sutun}-veri`,
          secilenler(istek, 'yazar', s[sutun] ?? ''),
        ]),
      ),
      dil: secilenler(istek, 'dil', s.dilId),
      ulke: secilenler(istek, 'ulke', s.ulkeId),
      orijinalDil: secilenler(istek, 'dil', s.orijinalDilId),
      orijinalUlke: secilenler(istek, 'ulke', s.orijinalUlkeId),
      turler: secilenler(istek, 'tur', s.kid),
    };
  }),
  'kutuphanecilik/kitaplar/ekle': girisli((istek) => {
    if (!kutuphaneciMi(istek.uye)) return yetkiYok(istek);
    const { alanlar } = istek;
    const ustKitap = Number(alanlar.ustbaskiıd) ? kitapBul(Number(alanlar.ustbaskiıd)) : undefined;
    const kitap = ustKitap ?? yeniKitap(alanlar);
    // Book 12 with one edition gives its next one (1 + 1) * 1000 + 12 = 2012.
    const id = ustKitap ? (ustKitap.baskilar.length + 1) * BASKI + ustKitap.id : kitap.id;
    // Has to come before kitabaYaz, which looks the edition up by its id and would otherwise skip
    // the publisher, year and pages.
    if (ustKitap) ustKitap.baskilar.push(yeniBaski(id));
    else kitap.seo_adi = seoAdi(alanlar.adi ?? '');
    kitabaYaz(kitap, id, alanlar);
    // With an empty eski, each filled column that the records show is logged as new.
    const istekId = formuKaydet(istek, {
      turu: 'kitaplar',
      id,
      islem: ustKitap ? 'baskiyiEkle' : 'kitapEkle',
      eski: {},
      yazi: ustKitap ? 'yeni baskı ekledi' : 'yeni kitap ekledi',
    });
    const baski = kitap.baskilar.find((biri) => biri.id === id);
    return { istekId, kitap: kitapKaydi(istek, kitap, baski) };
  }),
  'kutuphanecilik/kitaplar/duzenle': girisli((istek) => {
    if (!kutuphaneciMi(istek.uye)) return yetkiYok(istek);
    const id = Number(istek.alanlar.id);
    const kitap = kitapBul(id);
    if (!kitap) return bulunamadi;
    // Read before kitabaYaz overwrites the book, as formuKaydet compares these old values with the
    // form.
    const eski = kitapSutunlari(kitap, id);
    kitabaYaz(kitap, id, istek.alanlar);
    const istekId = formuKaydet(istek, {
      turu: 'kitaplar',
      id,
      islem: 'kitapDuzenle',
      eski,
      yazi: 'kitap bilgilerini düzenledi',
    });
    // If the id belongs to no edition, baski is undefined and kitapKaydi shows the first one.
    const baski = kitap.baskilar.find((biri) => biri.id === id);
    return { istekId, kitap: kitapKaydi(istek, kitap, baski) };
  }),
};
