/*
 * Builds four account routes from one handler that sets silinme on the chosen reader: suspending
 * and deleting both store 1, and their two reversals store 0. The password compared is that of the
 * member who asks, not of the reader being changed.
 */
import { bulunamadi, girisli, type Istek, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { type OrnekOkur, okurBul } from '../readers/okurlar';
import { hesapBilgileri } from '../settings/hesapBilgileri';

const islem = (silinme: number) =>
  girisli((istek: Istek & { uye: OrnekOkur }) => {
    const okur = okurBul(Number(istek.alanlar.id));
    if (!okur || istek.uye.kadi !== 'mehmet') return bulunamadi;
    if (istek.alanlar.sifre !== hesapBilgileri(istek.uye).sifre) {
      return { hata: 1, hataMesaji: 'Şifreniz yanlış.' };
    }
    okur.silinme = silinme;
    return { tamam: 1, okur: okurKaydi(istek, okur) };
  });

export const yollar: Yollar = {
  'okurlar/hesap/askiyaAl': islem(1),
  'okurlar/hesap/sil': islem(1),
  'okurlar/hesap/aktifEt': islem(0),
  'okurlar/hesap/silGeriAl': islem(0),
};
