/*
 * Handles signing in and up, forgotten passwords, reopening a deleted account and moving between
 * the accounts of one reader. Success is mostly told by an oturumkodu, and failure by hata: 1.
 * Wrong attempts and account groups are shared state that the handlers change in place, and
 * signing in while already signed in joins both accounts in a group.
 */
import { durumParcasi } from '../durumParcasi';
import { dilde, girisli, type Istek, type Yollar } from '../istek';
import { type OrnekOkur, okurBul, okurEkle } from '../readers/okurlar';
import { hesapBilgileri, hesapBul } from './hesapBilgileri';

/** The code of every mail that is not sent. */
export const KOD = '123456';
/**
 * Counts the other accounts, without the member's own.
 */
const EN_COK_HESAP = 3;
/**
 * After three wrong attempts in a row the next one needs a captcha. There is one count, not one
 * for each user name.
 */
const SUPHELI_DENEME = 3;

const denemeler = durumParcasi(() => ({ sayi: 0 }));
/** Accounts that one reader moves between. */
const gruplar = durumParcasi((): Set<number>[] => [new Set([1, 3])]);

/**
 * The set made for a member without a group isn't stored; bagla has to add it to gruplar.
 */
const grubu = (uye: OrnekOkur) => gruplar().find((grup) => grup.has(uye.id)) ?? new Set([uye.id]);

/**
 * An account is in one group at a time. If member 5 adds account 3 from the group of 1 and 3, that
 * group keeps 1 and a new one holds 5 and 3.
 */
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
      // Ids that no longer find a reader are left out of liste, though they still count towards
      // the limit.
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
    const { kadi, sifre, captcha } = istek.alanlar;
    if (denemeler().sayi >= SUPHELI_DENEME && !captcha) return { hata: 1, hataTuru: 'bot' };
    const okur = hesapBul(kadi);
    if (!okur || sifre !== hesapBilgileri(okur).sifre) {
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
    // A deleted account gets a code for hesapAc in place of a session, and this comes before bagla
    // so that it isn't joined to a group.
    if (okur.silinme) return { hesapAcmaKodu: `ac-${okur.id}` };
    if (istek.uye) bagla(istek.uye, okur);
    return { oturumkodu: okur.oturumKodu };
  },
  hesapAc: (istek) => {
    // slice(3) cuts off the "ac-" that girisYap puts in front: "ac-7" gives reader 7.
    const okur = okurBul(Number(istek.alanlar.kod?.slice(3)));
    if (okur) okur.silinme = 0;
    return {
      bilgiMesaji: dilde(
        istek,
        'Hesabınız açıldı. Giriş yapabilirsiniz.',
        'Your account is open again. You can sign in.',
        'Hesabınız açıldı. Daxil ola bilərsiniz.',
      ),
    };
  },
  kaydol: ({ alanlar }) => {
    const { kadi = '', adi = '', email = '', sifre = '', hl } = alanlar;
    // Any language but en and az becomes tr.
    const yeni = okurEkle(kadi, adi, hl === 'en' || hl === 'az' ? hl : 'tr');
    // The record is filled in place, so that girisYap finds the password there.
    Object.assign(hesapBilgileri(yeni), { email, sifre });
    return { oturumkodu: yeni.oturumKodu };
  },
  sifremiUnuttumV2: (istek) =>
    hesapBul(istek.alanlar.eposta)
      ? {
          kod: 1,
          bilgiMesaji: dilde(
            istek,
            `Kodunuz gönderildi: ${KOD}`,
            `Your code has been sent: ${KOD}`,
            `Kodunuz göndərildi: ${KOD}`,
          ),
        }
      : hata(
          dilde(
            istek,
            'Bu adresle kayıtlı bir hesap yok.',
            'There is no account with this address.',
            'Bu ünvanla qeydiyyatdan keçmiş hesab yoxdur.',
          ),
        ),
  // This step changes nothing, so sifreSifirlaV2 checks the code again.
  sifremiUnuttumKod: (istek) => (istek.alanlar.kod === KOD ? { tamam: 1 } : kodYanlis(istek)),
  sifreSifirlaV2: (istek) => {
    const { eposta, kod, sifre } = istek.alanlar;
    const okur = hesapBul(eposta);
    if (kod !== KOD || !okur || !sifre) return kodYanlis(istek);
    hesapBilgileri(okur).sifre = sifre;
    return { tamam: 1 };
  },
  'v2/hesap/coklu/gecisYap': girisli(({ uye, alanlar }) => {
    const id = Number(alanlar.icerikId);
    // Moving works within the member's own group; any other id gets an error.
    return grubu(uye).has(id) ? { oturumkodu: okurBul(id)?.oturumKodu } : { hata: 1 };
  }),
  'v2/hesap/coklu/gruptanCikar': girisli(({ uye, alanlar }) => {
    grubu(uye).delete(Number(alanlar.icerikId));
    return {};
  }),
};
