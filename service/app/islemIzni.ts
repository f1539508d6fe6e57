/*
 * Answers whether the person asking may do a given action, and if not, why. The obstacle is looked
 * up by user name and action, or is "giris" for a visitor, and is then turned into a message in
 * the reader's language. The answer carries isHata 0 when the way is free, and otherwise 1 with
 * the texts and the kind of obstacle.
 */
import { dilde, type Istek, type Yollar } from '../istek';
import { hesapBilgileri } from '../settings/hesapBilgileri';

/** Members who meet an obstacle, so that each kind can be seen. Ayşe and Emily may do everything. */
const engeller: Record<string, Record<string, string>> = {
  mehmet: { videoYukleme: 'epostaOnayi', profilResmiYukleme: 'epostaOnayi' },
  nigar: {
    konuOlusturma: 'okurluk',
    hikayeEkle: 'sikiOkurluk',
    icerikResimYukleme: 'gunlukLimit',
    yabancilaraYorumYapma: 'okurluk',
    incelemePaylasma: 'okurluk',
  },
};

const aciklama = (istek: Istek, engel: string) => {
  switch (engel) {
    case 'giris':
      return dilde(
        istek,
        'Bu işlem için giriş yapmalısın.',
        'You need to sign in for this.',
        'Bunun üçün daxil olmalısan.',
      );
    case 'epostaOnayi':
      return dilde(
        istek,
        'Yükleme yapabilmek için önce e-posta adresini onaylamalısın.',
        'Confirm your e-mail address before you upload anything.',
        'Yükləmək üçün əvvəlcə e-poçt ünvanını təsdiqləməlisən.',
      );
    case 'gunlukLimit':
      return dilde(
        istek,
        'Bugünlük sınıra ulaştın. Yarın yeniden deneyebilirsin.',
        'You have reached the limit for today. You can try again tomorrow.',
        'Bu günlük həddə çatdın. Sabah yenidən cəhd edə bilərsən.',
      );
    // Both "okurluk" and "sikiOkurluk" end here, as would a new kind added to the table without a
    // case of its own.
    default:
      return dilde(
        istek,
        'Bunun için biraz daha okumalısın: okuduğun kitapları kitaplığına ekle.',
        'Read a little more first: add the books that you have read to your library.',
        'Bunun üçün bir az da oxumalısan: oxuduğun kitabları kitablığına əlavə et.',
      );
  }
};

export const yollar: Yollar = {
  'v2/genel/islemIzinKontrol': (istek) => {
    const { uye, alanlar } = istek;
    // A member or an action that the table does not list gives undefined, which counts as allowed.
    // For nigar, "hikayeEkle" gives "sikiOkurluk", while "videoYukleme" gives nothing and passes.
    const engel = uye ? engeller[uye.kadi]?.[alanlar.islem ?? ''] : 'giris';
    // This obstacle alone can go away: the confirmation is read from the account's settings on
    // each request, so mehmet may upload once the address is confirmed, with the table unchanged.
    const kalktiMi = engel === 'epostaOnayi' && uye && hesapBilgileri(uye).onayli;
    if (!engel || kalktiMi) return { sonuc: { isHata: 0 } };
    const mesajBaslik = dilde(istek, 'Şimdilik yapamazsın', 'Not yet', 'Hələlik olmaz');
    return { sonuc: { isHata: 1, mesajBaslik, mesaj: aciklama(istek, engel), sonuc: engel } };
  },
};
