/*
 * Remembers the form fields that librarians send for a book or an author and logs which columns
 * changed. The caller passes the earlier columns as eski and must read them before it changes
 * anything, or the differences are lost. A later form gets the kept fields back through sutunlari.
 */
import { durumParcasi } from '../durumParcasi';
import type { Istek } from '../istek';
import { istegeAdimEkle, istekBul } from './istekKaydi';
import { degisiklikEkle } from './kayitKaydi';

type Turu = 'kitaplar' | 'yazarlar';
type Sutunlar = Record<string, string>;

/** What librarians have filled in, by kind and id. */
const tutulanlar = durumParcasi(() => new Map<string, Sutunlar>());
export const sutunlari = (turu: Turu, id: number) => tutulanlar().get(`${turu}:${id}`) ?? {};

/** Columns whose changes the records show. */
const basliklar: Sutunlar = {
  adi: 'Adı',
  altbaslik: 'Alt Başlık',
  yayinevi: 'Yayınevi',
  sayfasayisi: 'Sayfa Sayısı',
  isbn: 'ISBN',
  orijinaladi: 'Orijinal Adı',
  baskiyili: 'Baskı Yılı',
  ilkBaskiYili: 'İlk Yayın Yılı',
  bilgi: 'Bilgi',
  sifat: 'Ünvan',
  dogumyeri: 'Doğum yeri',
  dogumYili: 'Doğum Yılı',
  olumyeri: 'Ölüm yeri',
  olumYili: 'Ölüm Yılı',
};

type Kaydedilen = {
  turu: Turu;
  id: number;
  islem: 'kitapEkle' | 'baskiyiEkle' | 'kitapDuzenle' | 'yazarDuzenle';
  eski: Sutunlar;
  yazi: string;
};

/** Keeps what was sent, records the change and solves the request that it answers. Gives that request's id. */
export function formuKaydet(
  { uye, alanlar }: Istek & { uye: { id: number } },
  { turu, id, islem, eski, yazi }: Kaydedilen,
) {
  // Merged over the earlier fields, so a field that was not sent keeps its value. Everything sent
  // is kept, istekId included.
  tutulanlar().set(`${turu}:${id}`, { ...sutunlari(turu, id), ...alanlar });
  degisiklikEkle({
    uyeId: uye.id,
    is: 'kutuphanecilik',
    turu,
    icerikId: id,
    yazi,
    duzeltmeler: Object.entries(basliklar).flatMap(([ad, baslik]) => {
      // A missing field counts as empty text, so a column in eski that the form leaves out is
      // logged as cleared.
      const [once, sonra] = [eski[ad] ?? '', alanlar[ad] ?? ''];
      return once === sonra ? [] : [[ad, baslik, once, sonra] as [string, string, string, string]];
    }),
  });
  const istek = istekBul(alanlar.istekId);
  // 0 tells the caller that the form answered no request.
  if (!istek) return 0;
  istegeAdimEkle(istek, uye, islem, '');
  return istek.id;
}
