/*
 * Lets a member apply to become a librarian, see whether the application waits, and withdraw it.
 * The three routes share one small object per member, in which id 0 means no application.
 */
import { uyeParcasi } from '../durumParcasi';
import { dilde, girisli, type Yollar } from '../istek';
import { kutuphaneciMi } from './kutuphaneciler';

/** The id of a member's application while it waits. */
const basvurular = uyeParcasi(() => ({ id: 0 }));

export const yollar: Yollar = {
  'kutuphanecilik/islemler/basvuru-oncesi': girisli((istek) => {
    if (kutuphaneciMi(istek.uye)) {
      return {
        mesaj: dilde(
          istek,
          'Zaten kütüphanecisiniz. Emekleriniz için teşekkürler!',
          'You are a librarian already. Thank you for your work!',
          'Siz artıq kitabxanaçısınız. Zəhmətiniz üçün təşəkkürlər!',
        ),
      };
    }
    // The id does double duty: it tells the client which application waits and, being 0 otherwise,
    // selects the answer.
    const { id } = basvurular(istek.uye);
    return id
      ? {
          mesaj: dilde(
            istek,
            'Başvurunuz alındı. Moderatörlerimiz en kısa sürede inceleyecek.',
            'We have your application. Our moderators will look at it soon.',
            'Müraciətiniz alındı. Moderatorlarımız ən qısa zamanda baxacaq.',
          ),
          basvuruId: id,
        }
      : { basvuruId: 0 };
  }),
  'kutuphanecilik/islemler/basvuru-tamam': girisli((istek) => {
    // Counted after trimming, so spaces don't help: 19 characters are refused and 20 pass.
    if ((istek.alanlar.aciklama ?? '').trim().length < 20) {
      return {
        hata: 1,
        hataMesaji: dilde(
          istek,
          'Lütfen birkaç cümle yazın.',
          'Please write a few sentences.',
          'Zəhmət olmasa bir neçə cümlə yazın.',
        ),
      };
    }
    // Member 9 gets 309. Applying again gives the same id, so a member has one application at
    // most.
    basvurular(istek.uye).id = 300 + istek.uye.id;
    return { tamam: 1 };
  }),
  'kutuphanecilik/islemler/basvuru-kaldir': girisli(({ uye }) => {
    basvurular(uye).id = 0;
    return { tamam: 1 };
  }),
};
