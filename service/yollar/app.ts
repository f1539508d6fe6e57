import type { Isleyici, Istek, Yollar } from '../istek';
import { okurKaydi } from '../kayitlar';

const uyeKaydi = (istek: Istek) => {
  const { uye, durum } = istek;
  if (!uye || !durum) return { kadi: '', adi: '' };
  return {
    ...okurKaydi(istek, uye),
    bBSayisi: 3,
    bMSayisi: 2,
    digerMesajSayisi: 0,
    email: `${uye.kadi}@example.com`,
    emailOnayGerekli: 0,
    epostaOnayi: uye.kadi === 'mehmet' ? 0 : 1,
    akisKitapAyari: 1,
    fotografSiniri: 9,
    grupid: '1',
    isSiki: false,
    isYeni: false,
    okuduDuz: uye.okudu,
    okuyacak: 12,
    sayiHikaye: 1,
    takipcisayisi: 128,
    takipettigisayisi: durum.takip.size,
    takiplerAyar: 'liste',
    // The first sample reader looks after the place.
    ...(uye.kadi === 'mehmet' && { anaYetki: 1, yetkiler: { min: 1, kutuphanecilik: 1 } }),
  };
};

/** Any picture will do for the one that was sent: the service keeps none. */
const resimAl: Isleyici = ({ dosyalar, adres }) =>
  dosyalar[0]
    ? { resim: { id: 1, url: `${adres}/resimler/gonderiler/1.svg` } }
    : { hata: 1, hataMesaji: 'Resim yüklenemedi.' };

export const yollar: Yollar = {
  saglik: () => ({ version: 'lirevo-service/1' }),
  'v2/hesap/uye-bilgileri': (istek) => ({ uye: uyeKaydi(istek) }),
  'v2/hesap/menu': ({ durum }) => ({
    menu: durum
      ? {
          kaydedilenlerSayisi: durum.kaydedilenler.size,
          taslaklar: '3',
          taslaklarGormediklerim: '1',
          isteklerim: 2,
          isteklerimGormediklerim: 1,
          copKutusu: 0,
          copKutusuGormediklerim: 0,
          arsivSayisi: 4,
          konuyaOzguSayisi: 0,
        }
      : {},
  }),
  sayilariYenile: ({ durum }) => ({
    yonetimAcilSayilar: {},
    kutuphaneciButonBilgi: '',
    takiplerYeniVarMi: !!durum,
    cokluHesapListe: {},
    akisYeniVarMi: false,
  }),
  'v2/uyeler/noktalar/cek': ({ durum, alanlar }) => ({
    dizi: Object.fromEntries(
      (alanlar.noktalar ?? '').split(',').map((ad) => [ad, durum?.noktalar.has(ad) ? 1 : 0]),
    ),
  }),
  'v2/uyeler/noktalar/ekle': ({ durum, alanlar }) => {
    durum?.noktalar.add(alanlar.nokta ?? '');
    return {};
  },
  'v2/uyeler/diger/gunlukKullanimEkle': ({ durum, alanlar }) => {
    if (durum) durum.kullanim += Number(alanlar.saniye) || 0;
    return { tamam: 1 };
  },
  cikisYap: () => ({}),
  resimYukle: resimAl,
  mesajResimKaydet: resimAl,
};
