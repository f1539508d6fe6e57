/*
 * Lets one account take catalogue records out of publication and put them back, and lets members
 * apply to become librarians. Removal works through the shared set kaldirilanlar, which holds only
 * keys, so the records themselves are untouched. Each member has at most one application, which
 * can be sent, looked up and withdrawn.
 */
import { uyeParcasi } from '../durumParcasi';
import { bulunamadi, girisli, type Isleyici, type Yollar } from '../istek';
import { kaldirilanlar } from './yayindanKalkanlar';

const YETKISIZ = { hata: 1, hataMesaji: 'Bu işlem için yetkiniz yok.' };
const EN_KISA_BASVURU = 20;
/**
 * girisli runs first, so the name check can rely on a member being there. Other members get the
 * YETKISIZ answer and the inner handler is not called.
 */
const kutuphaneci = (isleyici: Isleyici) =>
  girisli((istek) => (istek.uye.kadi === 'mehmet' ? isleyici(istek) : YETKISIZ));

/** Applications that nobody has decided on. */
const basvurular = uyeParcasi(() => ({ aciklama: '' }));

export const yollar: Yollar = {
  'kutuphanecilik/:turu/yayindan-kaldir-oncesi': kutuphaneci(() => ({
    silinmeNedenleri: [
      { id: 1, baslik: 'Mükerrer kayıt' },
      { id: 2, baslik: 'Kitap değil' },
      { id: 3, baslik: 'Hak sahibinin isteği' },
    ],
  })),
  'kutuphanecilik/:turu/yayindan-kaldir-tamam': kutuphaneci(({ alanlar }) => {
    // A missing, zero or non-numeric reason becomes 0 or NaN, and both stop the removal.
    if (!Number(alanlar.silinmeId)) return { hata: 1, hataMesaji: 'Lütfen bir neden seçin.' };
    kaldirilanlar().add(`${alanlar.turu}:${alanlar.id}`);
    return { tamam: 1, bilgiMesaji: 'Yayından kaldırıldı.' };
  }),
  'kutuphanecilik/:turu/yayindan-kaldir-iptal': kutuphaneci(({ alanlar }) => {
    // The key must be built exactly as in yayindan-kaldir-tamam, or the delete finds nothing and
    // the record stays out.
    kaldirilanlar().delete(`${alanlar.turu}:${alanlar.id}`);
    return { tamam: 1, bilgiMesaji: 'Yayına alındı.' };
  }),
  'kutuphanecilik/islemler/basvuru-oncesi': girisli(({ uye }) =>
    basvurular(uye).aciklama
      ? { mesaj: 'Başvurunuz inceleniyor.', basvuruId: uye.id }
      : { basvuruId: 0 },
  ),
  'kutuphanecilik/islemler/basvuru-tamam': girisli(({ uye, alanlar }) => {
    const { aciklama = '' } = alanlar;
    if (aciklama.length < EN_KISA_BASVURU) {
      return { hata: 1, hataMesaji: 'Lütfen biraz daha uzun yazın.' };
    }
    basvurular(uye).aciklama = aciklama;
    return { tamam: 1, bilgiMesaji: 'Başvurunuz alındı.' };
  }),
  'kutuphanecilik/islemler/basvuru-kaldir': girisli(({ uye, alanlar }) => {
    // An application has no id of its own: basvuru-oncesi hands out the member's id as basvuruId,
    // and that is what must come back.
    if (Number(alanlar.id) !== uye.id) return bulunamadi;
    basvurular(uye).aciklama = '';
    return { tamam: 1 };
  }),
};
