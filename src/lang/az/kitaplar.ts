/*
 * Holds the Azerbaijani texts for books, from search hints to edition details. Fixed strings stand
 * beside functions that choose a wording or insert names and counts. Callers pick the entry that
 * fits their case, and the function only builds the sentence. Of the imports, number_to_words is
 * the one that exists at run time.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import { number_to_words } from '../number_to_words';
import type tr from '../tr/kitaplar';

/**
 * Some words occur both at the top and inside a group, such as sayfa and basimBilgileri.sayfa.
 * They are separate entries, so changing one leaves the other as it was.
 */
const tablo: CeviriTablosu<typeof tr> = {
  yayindaDegil: 'Bu kitab profili yayımda deyil',
  incelemeYaz: 'Rəy Yaz',
  alintiPaylas: 'Sitat Paylaş',
  ileti: 'Yazı Paylaş',
  digerBaskilar: 'Nəşrlərdə axtar: nəşriyyat, tərcüməçi, isbn',
  fiyatlar: 'Qiymətlərdə axtar: nəşriyyat, tərcüməçi, isbn',
  incelemeler: 'Rəylərdə Axtar',
  duvar: 'Paylaşımlarda Axtar',
  alintilar: 'Sitatlarda Axtar',
  iletiler: 'Yazılarda Axtar',
  kitapTuruAra: 'Kitab növü axtar...',
  puan: 'Bal',
  puanVer: 'Bal Ver',
  puanimiKaldir: 'Balımı Sil',
  puanVerSorusu: 'Kitaba 10 üzərindən neçə bal verirsiniz?',
  okunmaEtiketi: 'oxunma',
  sayfa: 'səhifə',
  satin_al: 'Satın Al',
  kitap_bulunamadi: 'Kitab tapılmadı',
  fiyatlarBilgi:
    'Qiymətlər funksiyası, kitabın müxtəlif mağazalardakı qiymətlərini sizin üçün siyahıya alır. Beləliklə kitabı alarkən zamana qənaət edərək ən uyğun qiyməti tapa bilərsiniz. Lirevo, bir oxucu sosial şəbəkəsi olaraq kitab satmır.',
  sayfayiAyarla: 'Səhifəni Təyin Et',
  sayfaLabel: 'Səhifə: ',
  toplamKacSayfa: 'Cəmi neçə səhifə?',
  kacincisayfadasiniz: 'Neçənci səhifədəsiniz?',
  guncelle: 'Yenilə',
  kitapToplamKacSayfa: 'Kitab cəmi neçə səhifədir?',
  suAndaKacinciSayfa: 'Hazırda neçənci səhifədəsiniz?',
  okudugunuzSayfaBuyukOlamaz: 'Hazırda oxuduğunuz səhifə ümumi səhifə sayından böyük ola bilməz.',
  baskiSec: 'Nəşr Seç',
  baskiArayin: 'Nəşr axtarın',
  eksikBaskiBildir: 'Çatışmayan Nəşri Bildir',
  eksikBaskiAciklama:
    'Axtardığınız nəşr qeydə alınmayıbsa, çatışmayan nəşri bildirərək könüllü kitabxanaçılar tərəfindən əlavə olunmasını təmin edə bilərsiniz.',
  // Without a genre, or with an empty one, the general title is used; "Roman" gives "Roman
  // kitabları".
  kitapTuruBaslik: (tur?: string) => (tur ? `${tur} kitabları` : 'Kitab növü'),
  kitapTuruAciklama: (tur?: string) =>
    `Lirevo oxucularının məlumatlarına görə ən çox oxunan ${tur || 'kitab növü'} kitablarını, yeni kitabları və daha çoxunu tapa bilərsiniz.`,
  // Books come first, views second. Both have the same type, so swapped arguments would compile:
  // 120 and 4500 give "Kitab növü · 120 kitab · 4500 baxış".
  kitapTuruMiniBaslik: (kitap: Deger, gosterim: Deger) =>
    `Kitab növü · ${kitap} kitab · ${gosterim} baxış`,
  x_kitap: (sayi: Deger) => `${number_to_words(sayi, 'tr')} kitab`,
  // Takes the required minimum first and the current length second; the compiler can't catch a
  // swap here either.
  incelemeMinimumKarakterUyarisi: (sinir: Deger, uzunluk: Deger) =>
    `Rəyiniz ən azı ${sinir} simvol olmalıdır. (Sizin rəyiniz: ${uzunluk} simvol)`,
  // Picks the noun by section, already in the case that "hamısını" calls for: 12 with
  // "incelemeler" gives "12 rəyin hamısını gör". An unknown or absent section falls back to
  // "yazının".
  tekGonderiTumunuGor: (sayi: Deger, bolum?: string) => {
    const adlar: Record<string, string> = { alintilar: 'sitatın', incelemeler: 'rəyin' };
    return `${sayi} ${adlar[bolum ?? ''] ?? 'yazının'} hamısını gör`;
  },
  kucukIcerikOzeti: {
    ortakBos: 'Ortaq kitab oxumamısınız',
    ortakBir: (kitap: Deger) => `${kitap} kitabını ikiniz də oxumusunuz`,
    ortakIki: (kitap: Deger, kitap2: Deger) =>
      `${kitap} və ${kitap2} kitablarını ikiniz də oxumusunuz`,
    // Here diger is the number of further shared books, not a title: a book name and 4 give the
    // name followed by "və 4 ortaq kitab oxumusunuz". In ortakIki the second argument is a title.
    ortakCok: (kitap: Deger, diger: Deger) => `${kitap} və ${diger} ortaq kitab oxumusunuz`,
  },
  populerBilgi: {
    baslik: 'Həqiqi Məlumatlarla Yaradılan Siyahılar',
    bilgi:
      'Siz oxuduqca kitab bazamız yenilənir. Bu siyahılar sizin və digər oxucuların həqiqi məlumatlarına əsaslanan aktual təklifləri əhatə edir.',
  },
  neOkusamBilgi: {
    bilgi:
      'Oxuduqlarınızı bizimlə paylaşdıqca sizə daha uyğun kitablar təklif edə bilirik. Bəyəndiyiniz, yarımçıq qoyduğunuz və ya bal verdiyiniz kitablara görə zövqünüzə ən yaxın təklifləri təqdim edirik.',
  },
  basimBilgileri: {
    baslik: 'Nəşr Məlumatları',
    gpisteGoster: 'Nəşr məlumatlarını göstər',
    dahaAzGoster: 'Daha az göstər',
    siralamalar: 'Sıralamalar',
    okunma: 'Oxunma',
    inceleme: 'Rəy',
    alinti: 'Sitat',
    yayinevi: 'Nəşriyyat',
    baski: 'Nəşr Tarixi',
    sayfaSayisi: 'Səhifə Sayı',
    tahminiOkumaSuresi: 'Təxmini Oxuma Müddəti',
    ilkBaski: 'İlk Nəşr Tarixi',
    ulke: 'Ölkə',
    dil: 'Dil',
    isbn: 'ISBN',
    format: 'Format',
    orijinalAdi: 'Orijinal Adı',
    orijinalDil: 'Orijinal Dil',
    orijinalUlke: 'Orijinal Ölkə',
    digerBaskilar: 'Digər Nəşrlər',
    digerBaski: 'digər nəşr',
    sayfa: 'səhifə',
  },
};

export default tablo;
