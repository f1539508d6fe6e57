/*
 * Holds the Turkish texts of the book pages: search hints, rating, reading progress, editions,
 * genres and prices. Most entries are plain strings; the functions put titles and counts into a
 * sentence and choose the word forms that Turkish grammar asks for. Nested sections group the
 * texts of one panel, and their names are part of the path that must be the same in the other
 * languages.
 */
import type { Deger } from '../CeviriTablosu';
import { number_to_words } from '../number_to_words';

export default {
  yayindaDegil: 'Bu kitap profili yayında değil',
  incelemeYaz: 'İnceleme Yaz',
  alintiPaylas: 'Alıntı Paylaş',
  ileti: 'İleti Paylaş',
  digerBaskilar: 'Baskılarda Ara: yayınevi, çevirmen, isbn',
  fiyatlar: 'Fiyatlarda Ara: yayınevi, çevirmen, isbn',
  incelemeler: 'İncelemelerde Ara',
  duvar: 'Gönderilerde Ara',
  alintilar: 'Alıntılarda Ara',
  iletiler: 'İletilerde Ara',
  kitapTuruAra: 'Kitap türü ara...',
  puan: 'Puan',
  puanVer: 'Puan Ver',
  puanimiKaldir: 'Puanımı Kaldır',
  puanVerSorusu: 'Kitaba 10 üzerinden kaç puan veriyorsunuz?',
  okunmaEtiketi: 'okuma',
  sayfa: 'sayfa',
  satin_al: 'Satın Al',
  kitap_bulunamadi: 'Kitap bulunamadı',
  fiyatlarBilgi:
    'Fiyatlar özelliği, bir kitabın farklı mağazalardaki fiyatlarını sizin için listeler. Bu sayede kitabı satın alırken zamandan tasarruf ederek en uygun fiyatı bulabilirsiniz. Lirevo, bir okur sosyal ağı olarak kitap satışı yapmaz.',
  sayfayiAyarla: 'Sayfayı Ayarla',
  sayfaLabel: 'Sayfa: ',
  toplamKacSayfa: 'Toplam kaç sayfa?',
  kacincisayfadasiniz: 'Kaçıncı sayfadasınız?',
  guncelle: 'Güncelle',
  kitapToplamKacSayfa: 'Kitap toplam kaç sayfa?',
  suAndaKacinciSayfa: 'Şu anda kaçıncı sayfadasınız?',
  okudugunuzSayfaBuyukOlamaz: 'Şu anda okuduğunuz sayfa toplam sayfa sayısından büyük olamaz.',
  baskiSec: 'Basım Seç',
  baskiArayin: 'Baskı arayın',
  eksikBaskiBildir: 'Eksik Baskı Bildir',
  eksikBaskiAciklama:
    'Aradığınız baskı kayıtlı değilse eksik baskı bildirerek gönüllü kütüphaneciler tarafından eklenmesini sağlayabilirsiniz.',
  // Both an absent and an empty genre give the general heading; "Roman" gives "Roman kitapları".
  kitapTuruBaslik: (tur?: string) => (tur ? `${tur} kitapları` : 'Kitap Türü'),
  // The fallback stands in the middle of the sentence, hence its small letters, unlike the heading
  // above.
  kitapTuruAciklama: (tur?: string) =>
    `Lirevo okurlarının verilerine göre en çok okunan ${tur || 'kitap türü'} kitaplarını, yeni kitapları ve daha fazlasını bulabilirsiniz.`,
  // Both counts are printed as they come, so a caller that wants them short must shorten them
  // first.
  kitapTuruMiniBaslik: (kitap: Deger, gosterim: Deger) =>
    `Kitap türü · ${kitap} kitap · ${gosterim} gösterim`,
  // The language is fixed because this table is Turkish: 12500 reads "12,5bin kitap". Zero comes
  // back from number_to_words as a number and still prints as "0 kitap".
  x_kitap: (sayi: Deger) => `${number_to_words(sayi, 'tr')} kitap`,
  // The required length comes first, the actual one second. Both have the same type, so the
  // compiler won't notice a swap.
  incelemeMinimumKarakterUyarisi: (sinir: Deger, uzunluk: Deger) =>
    `İncelemeniz en az ${sinir} karakter olmalıdır. (Sizin incelemeniz: ${uzunluk} karakter)`,
  tekGonderiTumunuGor: (sayi: Deger, bolum?: string) => {
    // The names carry the genitive ending that "tamamını gör" needs, so a plain section name can't
    // be put in their place.
    const adlar: Record<string, string> = { alintilar: 'alıntının', incelemeler: 'incelemenin' };
    // No section, or one not listed, is called a post: 5 with 'alintilar' gives "5 alıntının
    // tamamını gör", 5 alone gives "5 iletinin tamamını gör".
    return `${sayi} ${adlar[bolum ?? ''] ?? 'iletinin'} tamamını gör`;
  },
  kucukIcerikOzeti: {
    ortakBos: 'Ortak kitap okumadınız',
    // One, two and more shared books have a sentence each, and the caller picks among them.
    ortakBir: (kitap: Deger) => `${kitap} kitabını ikiniz de okudunuz`,
    ortakIki: (kitap: Deger, kitap2: Deger) =>
      `${kitap} ve ${kitap2} kitaplarını ikiniz de okudunuz`,
    // Here the second value is a number, not a title: a book and 3 read as that book "ve 3 ortak
    // kitap okudunuz".
    ortakCok: (kitap: Deger, diger: Deger) => `${kitap} ve ${diger} ortak kitap okudunuz`,
  },
  populerBilgi: {
    baslik: 'Gerçek Verilerle Oluşturulan Listeler',
    bilgi:
      'Siz okudukça kitap veritabanımız güncelleniyor. Bu listeler sizin ve diğer okurların gerçek verilerine dayanarak oluşturulan güncel önerilerini içeriyor.',
  },
  neOkusamBilgi: {
    bilgi:
      'Okuduklarınızı bizimle paylaştıkça size daha uygun kitaplar önerebiliyoruz. Beğendiğiniz, yarım bıraktığınız ya da puanladığınız kitaplara göre sizin zevkinize en yakın önerileri sunuyoruz.',
  },
  basimBilgileri: {
    baslik: 'Basım Bilgileri',
    gpisteGoster: 'Basım bilgilerini göster',
    dahaAzGoster: 'Daha az göster',
    siralamalar: 'Sıralamalar',
    okunma: 'Okunma',
    inceleme: 'İnceleme',
    alinti: 'Alıntı',
    yayinevi: 'Yayınevi',
    baski: 'Basım Tarihi',
    sayfaSayisi: 'Sayfa Sayısı',
    tahminiOkumaSuresi: 'Tahmini Okuma Süresi',
    ilkBaski: 'İlk Yayın Tarihi',
    ulke: 'Ülke',
    dil: 'Dil',
    isbn: 'ISBN',
    format: 'Format',
    orijinalAdi: 'Orijinal Adı',
    orijinalDil: 'Orijinal Dil',
    orijinalUlke: 'Orijinal Ülke',
    digerBaskilar: 'Diğer Baskılar',
    digerBaski: 'diğer baskı',
    sayfa: 'sayfa',
  },
};
