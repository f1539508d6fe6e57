import { durumParcasi } from '../durumParcasi';
import { dilde, girisli, type Istek, type Yollar } from '../istek';
import { type OrnekOkur, okurBul, okurlar } from '../readers/okurlar';

/** The code of every mail that is not sent, and everybody's password. */
export const KOD = '123456';
export const SIFRE = 'lirevo';
const EN_COK_HESAP = 3;
const SUPHELI_DENEME = 3;

const denemeler = durumParcasi(() => ({ sayi: 0 }));
/** Accounts that one reader moves between. */
const gruplar = durumParcasi((): Set<number>[] => [new Set([1, 3])]);
const acilanlar = durumParcasi(() => new Set<number>());

const grubu = (uye: OrnekOkur) => gruplar().find((grup) => grup.has(uye.id)) ?? new Set([uye.id]);

function bagla(uye: OrnekOkur, yeni: OrnekOkur) {
  const grup = grubu(uye);
  for (const baska of gruplar()) if (baska !== grup) baska.delete(yeni.id);
  grup.add(yeni.id);
  if (!gruplar().includes(grup)) gruplar().push(grup);
}

/** The other accounts of the member, as the counters tell of them. */
export function cokluHesapListe(istek: Istek & { uye: OrnekOkur }) {
  const digerleri = [...grubu(istek.uye)].filter((id) => id !== istek.uye.id);
  return {
    liste: digerleri.flatMap((id) => {
      const uye = okurBul(id);
      if (!uye) return [];
      const { kadi, resim } = uye;
      return [{ uye: { id, kadi, resim: resim && `${istek.adres}${resim}` }, bilgi: '' }];
    }),
    noktaVarMi: false,
    isHesapLimitAsimi: digerleri.length >= EN_COK_HESAP,
  };
}

const hata = (hataMesaji: string, hataTuru?: string) => ({ hata: 1, hataMesaji, hataTuru });
const kodYanlis = (istek: Istek) =>
  hata(dilde(istek, 'Kod yanlış.', 'The code is wrong.', 'Kod yanlışdır.'));

export const yollar: Yollar = {
  girisYap: (istek) => {
    const { kadi = '', sifre, captcha } = istek.alanlar;
    if (denemeler().sayi >= SUPHELI_DENEME && !captcha) return { hata: 1, hataTuru: 'bot' };
    const okur = okurlar().find((biri) => biri.kadi === kadi.split('@')[0]?.toLowerCase());
    if (!okur || sifre !== SIFRE) {
      denemeler().sayi++;
      return hata(
        dilde(
          istek,
          'Kullanıcı adı veya şifre yanlış.',
          'Wrong user name or password.',
          'İstifadəçi adı və ya şifrə yanlışdır.',
        ),
      );
    }
    denemeler().sayi = 0;
    if (okur.silinme && !acilanlar().has(okur.id)) return { hesapAcmaKodu: `ac-${okur.id}` };
    if (istek.uye) bagla(istek.uye, okur);
    return { oturumkodu: okur.oturumKodu };
  },
  hesapAc: (istek) => {
    acilanlar().add(Number(istek.alanlar.kod?.slice(3)));
    return {
      bilgiMesaji: dilde(
        istek,
        'Hesabınız açıldı. Giriş yapabilirsiniz.',
        'Your account is open again. You can sign in.',
        'Hesabınız açıldı. Daxil ola bilərsiniz.',
      ),
    };
  },
  // New readers borrow the account of one who is here.
  kaydol: () => ({ oturumkodu: okurBul(4)?.oturumKodu }),
  sifremiUnuttumV2: (istek) => ({
    kod: 1,
    bilgiMesaji: dilde(
      istek,
      `Kodunuz gönderildi: ${KOD}`,
      `Your code has been sent: ${KOD}`,
      `Kodunuz göndərildi: ${KOD}`,
    ),
  }),
  sifremiUnuttumKod: (istek) => (istek.alanlar.kod === KOD ? { tamam: 1 } : kodYanlis(istek)),
  sifreSifirlaV2: (istek) => (istek.alanlar.kod === KOD ? { tamam: 1 } : kodYanlis(istek)),
  'v2/hesap/coklu/gecisYap': girisli(({ uye, alanlar }) => {
    const id = Number(alanlar.icerikId);
    return grubu(uye).has(id) ? { oturumkodu: okurBul(id)?.oturumKodu } : { hata: 1 };
  }),
  'v2/hesap/coklu/gruptanCikar': girisli(({ uye, alanlar }) => {
    grubu(uye).delete(Number(alanlar.icerikId));
    return {};
  }),
};
