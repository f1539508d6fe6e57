import type { OrnekKitap, OrnekKonu, OrnekOkur, OrnekYazar } from './depo';
import type { Istek } from './istek';

// Sample records in the form that the app reads, seen through the eyes of whoever asks.

const resmi = (istek: Istek, yol: string) => (yol ? `${istek.adres}${yol}` : '');

export const yazarKaydi = (istek: Istek, yazar: OrnekYazar) => ({
  id: yazar.id,
  adi: yazar.adi,
  seo_adi: yazar.seo_adi,
  resim: resmi(istek, yazar.resim),
  puan: yazar.puan,
  turlerAdi: yazar.turlerAdi,
  okudu: yazar.okudu,
  renderTuru: 'yazar',
});

export const kitapKaydi = (istek: Istek, kitap: OrnekKitap) => ({
  id: kitap.id,
  adi: kitap.adi,
  seo_adi: kitap.seo_adi,
  resim: resmi(istek, kitap.resim),
  puan: kitap.puan,
  okudu: kitap.okuduDuz.toLocaleString('tr'),
  okuduDuz: kitap.okuduDuz,
  yazarlar: kitap.yazar ? [yazarKaydi(istek, kitap.yazar)] : [],
  okumaDurumuButon: { yazi: 'Okuma durumu', durum: 0 },
  baskiBilgileriArray: {
    okunmaSayisi: kitap.okuduDuz,
    yayinevi: kitap.yayinevi,
    baskiYazi: '1. Baskı',
    sayfaSayisi: kitap.sayfaSayisi,
  },
  renderTuru: 'kitap',
});

export function okurKaydi(istek: Istek, okur: OrnekOkur) {
  const { durum, uye } = istek;
  const engelledimMi = durum?.engellenen.has(okur.id) ? 1 : 0;
  const takip = {
    turu: engelledimMi ? 'engelKaldir' : 'takip',
    takipDurumu: durum?.takip.get(okur.id) ?? '1',
    seniTakipEdiyor: okur.id % 4 === 0 ? 1 : 0,
  };
  return {
    id: okur.id,
    kadi: okur.kadi,
    adi: okur.adi,
    resim: resmi(istek, okur.resim),
    resimB: resmi(istek, okur.resim),
    kapak_resim: '',
    kapak_resimB: '',
    isGizli: okur.isGizli,
    onay: okur.onay,
    premium: okur.premium,
    silinme: okur.silinme,
    okudu: okur.okudu,
    isSpam: 0,
    beniEngelledi: 0,
    engelledimMi,
    susturdumMu: durum?.sessiz.has(okur.id) ? 1 : 0,
    seniTakipEdiyor: takip.seniTakipEdiyor,
    ...(uye?.id !== okur.id && { takipButon: takip }),
    renderTuru: 'okur',
  };
}

export const konuKaydi = (istek: Istek, konu: OrnekKonu) => ({
  ...konu,
  resim: resmi(istek, konu.resim),
  isTakip: istek.durum?.konular.has(konu.id) ? 1 : 0,
  renderTuru: 'konu',
});
