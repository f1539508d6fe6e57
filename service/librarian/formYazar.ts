/*
 * Reads, adds and edits authors for the librarian form. Adding and editing both change the shared
 * yazarlar() list directly and then pass the request to formuKaydet with the earlier columns,
 * whose result goes back as istekId. Reading flattens the author and the columns from sutunlari
 * into one object.
 */
import { yazarYillari } from '../books/author/yazarYillari';
import { yazarKaydi } from '../books/kitapKaydi';
import { type OrnekYazar, yazarlar } from '../books/kitaplar';
import { bulunamadi, girisli, type Yollar } from '../istek';
import { seoAdi } from '../seoAdi';
import { formuKaydet, sutunlari } from './formKayitlari';
import { kutuphaneciMi } from './kutuphaneciler';

const yazarBul = (id: unknown) => yazarlar().find((yazar) => yazar.id === Number(id));
const yetkiYok = { hata: 1, hataMesaji: 'Bu işlem için kütüphaneci olmalısınız.' };

function yazarSutunlari(yazar: OrnekYazar): Record<string, string> {
  // An author without an entry in yazarYillari gets empty strings for both years. What sutunlari
  // returns is spread last, so it wins over these defaults.
  const [dogumYili = '', olumYili = ''] = yazarYillari[yazar.adi] ?? [];
  return {
    adi: yazar.adi,
    sifat: yazar.turu,
    dogumYili,
    olumYili,
    bilgi: '',
    ...sutunlari('yazarlar', yazar.id),
  };
}

function yeniYazar(adi: string): OrnekYazar {
  // The 0 keeps Math.max finite on an empty list, so the first id is 1. If the highest id is 40,
  // the new author gets 41.
  const id = 1 + Math.max(0, ...yazarlar().map((yazar) => yazar.id));
  const yazar: OrnekYazar = {
    id,
    adi,
    seo_adi: seoAdi(adi),
    turu: '',
    dil: 'tr',
    kilik: 'yalin',
    resim: `/resimler/yazarlar/${id}.svg`,
    puan: '0',
    okudu: 0,
    kitapSayisi: 0,
  };
  yazarlar().push(yazar);
  return yazar;
}

export const yollar: Yollar = {
  'kutuphanecilik/yazarlar/bilgi': girisli(({ alanlar }) => {
    const yazar = yazarBul(alanlar.id);
    if (!yazar) return bulunamadi;
    // istekId is left out of the answer, and bilgi goes out under the name bilgiMetin.
    const { bilgi, istekId: _istek, ...s } = yazarSutunlari(yazar);
    return { ...s, id: yazar.id, bilgiMetin: bilgi };
  }),
  'kutuphanecilik/yazarlar/ekle': girisli((istek) => {
    if (!kutuphaneciMi(istek.uye)) return yetkiYok;
    const yazar = yeniYazar(istek.alanlar.adi ?? '');
    const istekId = formuKaydet(istek, {
      turu: 'yazarlar',
      id: yazar.id,
      islem: 'yazarDuzenle',
      eski: {},
      yazi: 'yeni yazar ekledi',
    });
    return { istekId, yazar: yazarKaydi(istek, yazar) };
  }),
  'kutuphanecilik/yazarlar/duzenle': girisli((istek) => {
    if (!kutuphaneciMi(istek.uye)) return yetkiYok;
    const yazar = yazarBul(istek.alanlar.id);
    if (!yazar) return bulunamadi;
    // Must be taken before the name is assigned below, or the old name would be lost to
    // formuKaydet.
    const eski = yazarSutunlari(yazar);
    yazar.adi = istek.alanlar.adi ?? yazar.adi;
    const istekId = formuKaydet(istek, {
      turu: 'yazarlar',
      id: yazar.id,
      islem: 'yazarDuzenle',
      eski,
      yazi: 'yazar bilgilerini düzenledi',
    });
    return { istekId, yazar: yazarKaydi(istek, yazar) };
  }),
};
