/*
 * Fills the menu on a reader's profile and carries out its switches: hiding their shares, turning
 * off ads for them, and showing or hiding one's own topics. The switches are stored per member,
 * and the menu route reads them back.
 */
import { bulunamadi, girisli, type Yollar } from '../istek';
import { kaydedilenler } from '../posts/gonderiKaydi';
import { uyeSecimleri } from '../uyeSecimleri';
import { okurBul } from './okurlar';
import { konulariGizleyenler } from './profilKaydi';

const paylasimiGizlenenler = uyeSecimleri<number>();
const reklamsizlar = uyeSecimleri<number>();

export const yollar: Yollar = {
  'okurlar/menu': girisli(({ uye, alanlar }) => {
    const okur = okurBul(Number(alanlar.id));
    if (!okur) return bulunamadi;
    // One fixed user name gets the management entries. Of the two suspension entries just one is
    // set at a time, depending on silinme.
    const yonetenMi = uye.kadi === 'mehmet';
    return {
      menu: {
        isKaydedildi: kaydedilenler.varMi(uye, `uyeler:${okur.id}`),
        paylasimlariGizleme: paylasimiGizlenenler.varMi(uye, okur.id),
        ...(yonetenMi && {
          gecmis: 1,
          askiyaAl: okur.silinme ? 0 : 1,
          askiyiGeriAl: okur.silinme,
          isReklamlarKapatildi: reklamsizlar.varMi(uye, okur.id),
          sil: 1,
          kutuphanecilikIslemleri: 1,
        }),
      },
    };
  }),
  okurPaylasimlariGizle: girisli(({ uye, alanlar }) => {
    paylasimiGizlenenler.cevir(uye, Number(alanlar.id));
    return {};
  }),
  'okurlar/reklamlari-kapat': girisli(({ uye, alanlar }) => {
    reklamsizlar.cevir(uye, Number(alanlar.id));
    return {};
  }),
  'v2/yonetim/uyeler/spam/kgc': girisli(() => ({ isVar: 0 })),
  'v2/yonetim/uyeler/spam/kg': girisli(() => ({})),
  'v2/uyeler/profil/konuAyarCek': girisli(({ uye }) => ({
    isAyarAcik: !konulariGizleyenler().has(uye.id),
  })),
  'v2/uyeler/profil/konuAyarla': girisli(({ uye, alanlar }) => {
    // The set holds those who turned topics off, so a member who never chose has them on. A
    // missing isAcik counts as off.
    if (Number(alanlar.isAcik)) konulariGizleyenler().delete(uye.id);
    else konulariGizleyenler().add(uye.id);
    // Read back from the set, so the answer shows what was stored.
    return { isAyarAcik: !konulariGizleyenler().has(uye.id) };
  }),
};
