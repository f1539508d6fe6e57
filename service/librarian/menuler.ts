/*
 * Answers two menu requests and gives a fixed confirmation for ipAyarla. Both menus depend on the
 * account name alone: one name gets the full object, and other members get an empty one instead of
 * an error. The counts in the first menu are constants, while kutuphanecilik/menu asks
 * bekleyenSayisi for its two counts on each request.
 */
import { girisli, type Yollar } from '../istek';
import { bekleyenSayisi } from './istekKaydi';

/**
 * The whole name is compared, capitals included, so Mehmet with a capital would get the empty
 * menu.
 */
const yonetenMi = (kadi: string) => kadi === 'mehmet';

export const yollar: Yollar = {
  'v2/yonetim/genel/menu': girisli(({ uye }) => ({
    menu: yonetenMi(uye.kadi)
      ? {
          yetkiDev: 1,
          yetkiSikayet: 1,
          yetkiOkurSikayetleriCozumleme: 1,
          yetkiReklamYonetimi: 1,
          yetkiBaslikYonetimi: 1,
          yetkiVideoYonetimi: 1,
          yetkiKciBasvurulari: 1,
          okunmamisGeriBildirimler: 4,
          isaretliGeriBildirimler: 1,
          sikayetler: { bekleyenSikayet: 3, bekleyenItiraz: 2, bekleyenSikayetAcil: 1 },
          bekleyenReklamOdemeFaturalar: 2,
          bekleyenReklamlar: 1,
          bekleyenBasliklar: 5,
          bekleyenVideolar: 2,
          bekleyenKutuphaneciBavurulari: 3,
          onerilerListesi: ['kitaplar', 'okurlar'],
          performansListesi: ['akis-genel', 'akis-takipler', 'arama'],
          sayiListesi: ['uyeler', 'gonderiler'],
        }
      : {},
  })),
  'v2/yonetim/genel/ipAyarla': girisli(() => ({ bilgiMesaji: 'IP adresi ayarlandı.' })),
  'kutuphanecilik/menu': girisli(({ uye }) => ({
    menu: yonetenMi(uye.kadi)
      ? {
          yetkiKutuphanecilik: 1,
          bekleyenIstekler: bekleyenSayisi(false),
          yetkiModlukIcerikDenetleme: 2,
          bekleyenKutuphaneciIstekleri: bekleyenSayisi(true),
          yetkiIcerikYonlendirme: 1,
        }
      : {},
  })),
};
