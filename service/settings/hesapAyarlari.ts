/*
 * Answers the requests with which members check, change, confirm and close their account. Where a
 * password or a code is needed, the handler compares it first and writes to the member or to the
 * record from hesapBilgileri only after that, so a refusal changes nothing. An empty object means
 * success, and hata: 1 a refusal. Changing the address takes two requests: epostaDuzenle sets the
 * new one aside, and yeniEpostaOnayla puts it in place.
 */
import { dilde, girisli, type Istek, type Yollar } from '../istek';
import { KOD } from './giris';
import { hesapBilgileri, hesapBul } from './hesapBilgileri';

const yanlisSifre = (istek: Istek) => ({
  hata: 1,
  hataMesaji: dilde(istek, 'Şifreniz yanlış.', 'Your password is wrong.', 'Şifrəniz yanlışdır.'),
});
const yanlisKod = (istek: Istek) => ({
  hata: 1,
  hataMesaji: dilde(istek, 'Kod yanlış.', 'The code is wrong.', 'Kod yanlışdır.'),
});
/** Hidden until its member signs in again. */
const hesabiBitir = girisli((istek) => {
  if (istek.alanlar.sifre !== hesapBilgileri(istek.uye).sifre) return yanlisSifre(istek);
  istek.uye.silinme = 1;
  return {};
});

/**
 * hesapBul ignores case and outer spaces and also looks at addresses, so somebody's e-mail address
 * counts as taken too. A hit on the member's own record counts as free; with nobody signed in, any
 * hit is taken.
 */
const kadiKontrolu = (istek: Istek) => {
  const kadi = istek.alanlar.kadi ?? '';
  const sahibi = hesapBul(kadi);
  return sahibi && sahibi.id !== istek.uye?.id
    ? {
        hata: 1,
        hataMesaji: dilde(istek, `'${kadi}' alınmış.`, `'${kadi}' is taken.`, `'${kadi}' tutulub.`),
      }
    : {};
};

export const yollar: Yollar = {
  kadiKontrolEt: kadiKontrolu,
  emailKontrolEt: ({ alanlar }) => (/^\S+@\S+\.\S+$/.test(alanlar.email ?? '') ? {} : { hata: 1 }),
  ayarlarKadiDuzenle: girisli((istek) => {
    istek.uye.kadi = istek.alanlar.kadi ?? '';
    return {
      bilgiMesaji: dilde(
        istek,
        'Kullanıcı adınız güncellendi.',
        'Your user name has been updated.',
        'İstifadəçi adınız yeniləndi.',
      ),
    };
  }),
  onayEpostasiGonder: girisli(() => ({})),
  epostaOnayla: girisli((istek) => {
    if (istek.alanlar.kod !== KOD) return yanlisKod(istek);
    hesapBilgileri(istek.uye).onayli = true;
    return {};
  }),
  sifreDegistir: girisli((istek) => {
    const { eskiSifre, sifre } = istek.alanlar;
    const bilgiler = hesapBilgileri(istek.uye);
    // An empty new password is refused with the same message as a wrong old one.
    if (eskiSifre !== bilgiler.sifre || !sifre) return yanlisSifre(istek);
    bilgiler.sifre = sifre;
    return {};
  }),
  epostaDuzenle: girisli((istek) => {
    const bilgiler = hesapBilgileri(istek.uye);
    if (bilgiler.onayli && istek.alanlar.sifre !== bilgiler.sifre) return yanlisSifre(istek);
    // The present address stays in use until the code for this one is entered.
    bilgiler.yeniEposta = istek.alanlar.yeniEposta ?? '';
    return {};
  }),
  yeniEpostaOnayla: girisli((istek) => {
    if (istek.alanlar.kod !== KOD) return yanlisKod(istek);
    const bilgiler = hesapBilgileri(istek.uye);
    bilgiler.email = bilgiler.yeniEposta;
    bilgiler.onayli = true;
    return {};
  }),
  hesapKapatmaCek: girisli((istek) => ({
    mesaj: dilde(
      istek,
      'Hesabınızı kapattığınızda profiliniz ve paylaşımlarınız gizlenir. Yeniden giriş yaptığınızda her şey geri gelir.',
      'While your account is closed, your profile and posts are hidden. Sign in again and everything is back.',
      'Hesabınız bağlı olanda profiliniz və paylaşımlarınız gizlədilir. Yenidən daxil olanda hər şey qayıdır.',
    ),
  })),
  hesapKapat: hesabiBitir,
  'v2/uyeler/diger/hesapSilmeCek': girisli((istek) => ({
    mesaj: dilde(
      istek,
      'Hesabınız 30 gün sonra kalıcı olarak silinir. Bu süre içinde giriş yaparsanız silme işlemi iptal edilir.',
      'Your account is deleted for good after 30 days. Sign in before then to keep it.',
      'Hesabınız 30 gün sonra həmişəlik silinir. Bu müddətdə daxil olsanız, silinmə ləğv edilir.',
    ),
  })),
  'v2/uyeler/diger/hesapSil': hesabiBitir,
  'v2/uyeler/ayarlar/gizliHesapAyarla': girisli(({ uye, alanlar }) => {
    // Only the text '1' turns it on; a missing field or any other value turns it off.
    hesapBilgileri(uye).gizli = alanlar.isAcik === '1';
    return {};
  }),
};
