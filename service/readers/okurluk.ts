/*
 * Works out how far a reader has come on the way to a trusted account and answers one path with
 * everything the page about it shows. The request and the reader, if there is one, go into three
 * lists of checks, and each list is folded into a count and a verdict. The verdicts of the two
 * higher lists then decide the flags in the answer. Nothing is kept between requests, and the
 * texts are picked by the language of the request.
 */
import { bulunamadi, dilde, type Istek, tamAdres, type Yollar } from '../istek';
import { hesapBilgileri } from '../settings/hesapBilgileri';
import { type OrnekOkur, okurBul } from './okurlar';

/**
 * sonucYazi is a number for checks made by enCok and a text such as "3 / 5" for those of enAz, so
 * readers of this field must take both.
 */
type Kontrol = { turu: string; satir: string; sonuc: boolean; sonucYazi: string | number };

/**
 * A level is reached when no check fails: 3 passed out of 4 gives basarili 3, toplam 4 and sonuc
 * false. An empty list would count as reached, since 0 equals 0.
 */
const seviye = (kontroller: Kontrol[]) => {
  const basarili = kontroller.filter(({ sonuc }) => sonuc).length;
  return {
    kontroller,
    basarili,
    toplam: kontroller.length,
    sonuc: basarili === kontroller.length,
  };
};

/**
 * Both makers close over the request, so the lists below pass just the three texts, in the order
 * tr, en, az.
 */
function kontrolYapan(istek: Istek) {
  // The bound itself passes: 5 books of 5 give true and "5 / 5", 3 of 5 give false and "3 / 5".
  const enAz = (
    turu: string,
    gereken: number,
    olan: number,
    [tr, en, az]: [string, string, string],
  ) => ({
    turu,
    satir: dilde(istek, tr, en, az),
    sonuc: olan >= gereken,
    sonucYazi: `${olan} / ${gereken}`,
  });
  // Here too the bound passes, so a limit of 0 means none at all. The text is the bare count,
  // without the limit.
  const enCok = (
    turu: string,
    sinir: number,
    olan: number,
    [tr, en, az]: [string, string, string],
  ) => ({
    turu,
    satir: dilde(istek, tr, en, az),
    sonuc: olan <= sinir,
    sonucYazi: olan,
  });
  return { enAz, enCok };
}

/**
 * Most counts are derived from okudu, so that number settles the highest level. With 149 books the
 * quotes round to 50, but the odd number counts as one complaint and fails okurSikayet. With 150
 * there are 50 quotes, 17 reviews, 1800 points and no complaint, and the level is reached.
 */
function seviyeler(istek: Istek, okur?: OrnekOkur) {
  const { enAz, enCok } = kontrolYapan(istek);
  const okudu = okur?.okudu ?? 0;
  // The test for a reader comes first because hesapBilgileri needs one.
  const epostaMi = !!okur && hesapBilgileri(okur).onayli;
  const kayit = {
    turu: 'kayit',
    satir: dilde(istek, "Lirevo'ya kayıt ol", 'Join Lirevo', 'Lirevo-da qeydiyyatdan keç'),
    sonuc: !!okur,
    sonucYazi: okur
      ? dilde(istek, 'Tamam', 'Done', 'Tamam')
      : dilde(istek, 'Bekliyor', 'Waiting', 'Gözləyir'),
  };
  const eposta = {
    turu: 'eposta',
    satir: dilde(istek, 'E-posta adresini onayla', 'Confirm your e-mail', 'E-poçtunu təsdiqlə'),
    sonuc: epostaMi,
    sonucYazi: dilde(istek, 'Onaylandı', 'Confirmed', 'Təsdiqləndi'),
  };
  return {
    yeniKontroller: seviye([kayit]),
    okurKontroller: seviye([
      eposta,
      enAz('gun', 7, okur ? 214 : 0, [
        'Kayıttan sonra en az 7 gün',
        'At least 7 days since joining',
        'Qeydiyyatdan sonra ən azı 7 gün',
      ]),
      enAz('okuma', 5, okudu, ['En az 5 kitap oku', 'Read at least 5 books', 'Ən azı 5 kitab oxu']),
      enCok('sikayet', 0, 0, [
        'Kabul edilmiş şikayet olmasın',
        'No accepted complaints',
        'Qəbul edilmiş şikayət olmasın',
      ]),
    ]),
    sikiOkurluk: seviye([
      enAz('okuma', 100, okudu, [
        'En az 100 kitap oku',
        'Read at least 100 books',
        'Ən azı 100 kitab oxu',
      ]),
      enAz('alinti', 50, Math.round(okudu / 3), [
        'En az 50 alıntı paylaş',
        'Share at least 50 quotes',
        'Ən azı 50 sitat paylaş',
      ]),
      enAz('inceleme', 10, Math.round(okudu / 9), [
        'En az 10 inceleme yaz',
        'Write at least 10 reviews',
        'Ən azı 10 rəy yaz',
      ]),
      enAz('puan', 1000, okudu * 12, [
        'En az 1000 okur puanı',
        'A score of at least 1000',
        'Ən azı 1000 oxucu balı',
      ]),
      enCok('yorumSilinme', 3, 1, [
        'En çok 3 yorumun silinmiş olsun',
        'At most 3 of your comments deleted',
        'Ən çoxu 3 şərhin silinsin',
      ]),
      enCok('okurSikayet', 0, okudu % 2, [
        'Mesaj isteklerinden şikayet gelmesin',
        'No complaints about your message requests',
        'Mesaj istəklərindən şikayət gəlməsin',
      ]),
      enAz('hedef', 1, 1, [
        'Bu yıl için bir okuma hedefin olsun',
        'Have a reading goal for this year',
        'Bu il üçün oxu hədəfin olsun',
      ]),
    ]),
  };
}

export const yollar: Yollar = {
  'v2/okurlar/okurluk/bilgi': (istek) => {
    const { id } = istek.alanlar;
    const okur = okurBul(Number(id));
    // An id that finds nobody ends here. A request without an id goes on, and with no reader the
    // page shows the levels with nothing reached.
    if (id && !okur) return bulunamadi;
    const d = (tr: string, en: string, az: string) => dilde(istek, tr, en, az);
    const hepsi = seviyeler(istek, okur);
    const isSiki = hepsi.sikiOkurluk.sonuc;
    // The higher level hides the lower one, so at most one of isSiki, isOkur and isYeni is true.
    // Without a reader all three are false.
    const isOkur = !isSiki && hepsi.okurKontroller.sonuc;
    // The rows of the two tables are read by position. In sinirlar the heading is followed by the
    // limits for yeni, okur and siki, so 5, 20, 50 are the posts a day of the three levels.
    return {
      veriler: {
        ...hepsi,
        okur: okur && { id: okur.id, adi: okur.adi, resim: tamAdres(istek, okur.resim) },
        isSiki,
        isOkur,
        isYeni: !!okur && !isSiki && !isOkur,
        sinirlar: [
          [d('Günlük gönderi', 'Posts a day', 'Gündəlik paylaşım'), 5, 20, 50],
          [d('Günlük yorum', 'Comments a day', 'Gündəlik şərh'), 20, 100, 300],
          [d('Günlük mesaj isteği', 'Message requests a day', 'Gündəlik mesaj istəyi'), 3, 10, 30],
          [d('Bir gönderide fotoğraf', 'Photos in a post', 'Bir paylaşımda foto'), 1, 4, 9],
          [d('Günlük takip', 'Follows a day', 'Gündəlik izləmə'), 20, 60, 120],
        ].map(([baslik, yeni, okurda, siki]) => ({
          baslik,
          sinirlar: { yeni, okur: okurda, siki },
        })),
        okurlukOzellikler: [
          [d('Kitapları kütüphanene ekle', 'Keep a library', 'Kitabları kitabxanana əlavə et'), 0],
          [d('Mesaj isteği gönder', 'Send message requests', 'Mesaj istəyi göndər'), 1],
          [d('Konu oluştur', 'Open topics', 'Mövzu yarat'), 1],
          [d('Reklamsız oku', 'Read without ads', 'Reklamsız oxu'), 2],
        ].map(([baslik, seviyesi]) => ({ baslik, seviye: seviyesi })),
        okurlukSSS: [
          {
            baslik: d('Seviyem düşer mi?', 'Can my level drop?', 'Səviyyəm düşə bilər?'),
            aciklama: d(
              'Maddelerden biri artık sağlanmıyorsa evet. Sağlandığı gün seviyen geri gelir.',
              'Yes, when you no longer meet one of the points. It is back on the day you do.',
              'Bəli, maddələrdən biri artıq ödənmirsə. Ödəndiyi gün səviyyən qayıdır.',
            ),
          },
          {
            baslik: d('Ne zaman yenilenir?', 'When is it updated?', 'Nə vaxt yenilənir?'),
            aciklama: d(
              'Her gece, bütün okurlar için birlikte.',
              'Every night, for all readers together.',
              'Hər gecə, bütün oxucular üçün birlikdə.',
            ),
          },
        ],
      },
    };
  },
};
