/*
 * Takes a book or an author out of publication, or puts it back, by adding or deleting "turu:id"
 * keys in kaldirilanlar. The two routes that change something test kutuphaneciMi first and then
 * share yayiniDegistir, which also writes one entry to the change log, however many keys it
 * touched.
 */
import { kitaplar } from '../books/kitaplar';
import { girisli, type Istek, type Yollar } from '../istek';
import { kaldirilanlar } from './formKaldirilanlar';
import { degisiklikEkle } from './kayitKaydi';
import { kutuphaneciMi } from './kutuphaneciler';

const yetkiYok = { hata: 1, hataMesaji: 'Bu işlem için kütüphaneci olmalısınız.' };

const nedenler = ['Yinelenen kayıt', 'Kitap değil', 'Hak sahibinin isteği', 'Reklam içeriği'];

function yayiniDegistir(istek: Istek & { uye: { id: number } }, kaldir: boolean) {
  const { turu, id, mesaj, kitaplariSil, kitaplariSilGeriAl } = istek.alanlar;
  const eserler =
    turu === 'yazarlar' && Number(kitaplariSil ?? kitaplariSilGeriAl)
      ? kitaplar().filter(({ yazar }) => yazar?.id === Number(id))
      : [];
  // With turu "yazarlar", id 5 and kitaplariSil "1", the keys are yazarlar:5 plus one kitaplar key
  // for each book whose author has id 5. Without the flag only the first key changes.
  for (const anahtar of [`${turu}:${id}`, ...eserler.map((kitap) => `kitaplar:${kitap.id}`)]) {
    if (kaldir) kaldirilanlar().add(anahtar);
    else kaldirilanlar().delete(anahtar);
  }
  degisiklikEkle({
    uyeId: istek.uye.id,
    is: 'kutuphanecilik',
    turu: turu === 'yazarlar' ? 'yazarlar' : 'kitaplar',
    icerikId: Number(id),
    yazi: kaldir ? 'yayından kaldırdı' : 'tekrar yayına aldı',
    aciklama: mesaj,
  });
  return { tamam: 1 };
}

export const yollar: Yollar = {
  'kutuphanecilik/:turu/yayindan-kaldir-oncesi': girisli(({ uye }) =>
    kutuphaneciMi(uye)
      ? { silinmeNedenleri: nedenler.map((baslik, sira) => ({ id: sira + 1, baslik })) }
      : yetkiYok,
  ),
  'kutuphanecilik/:turu/yayindan-kaldir-tamam': girisli((istek) => {
    if (!kutuphaneciMi(istek.uye)) return yetkiYok;
    // The reasons are numbered from 1, so a missing, zero or non-numeric silinmeId means none was
    // chosen.
    if (!Number(istek.alanlar.silinmeId)) {
      return { hata: 1, hataMesaji: 'Lütfen bir neden seçin.' };
    }
    return yayiniDegistir(istek, true);
  }),
  'kutuphanecilik/:turu/yayindan-kaldir-iptal': girisli((istek) =>
    kutuphaneciMi(istek.uye) ? yayiniDegistir(istek, false) : yetkiYok,
  ),
};
