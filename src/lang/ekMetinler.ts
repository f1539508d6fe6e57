/*
 * Holds short interface texts by key, with the Turkish, English and Azerbaijani wording side by
 * side. A text is either three strings or three functions that take the values to insert, and the
 * satisfies check at the end enforces this while keeping the exact keys for lookup. English
 * functions that count choose singular or plural through Number(sayi) === 1, so both 1 and '1'
 * give '1 Book' and 2 gives '2 Books'. The Turkish and Azerbaijani versions keep one noun form.
 * The folder comments are for people; the keys share one flat space, so a name can be used once.
 */
import type { Deger } from './CeviriTablosu';

/**
 * The position decides the language, and the labels tr, en and az exist only for the compiler. A
 * missing or fourth entry is an error, but two texts in the wrong order are not, because the three
 * share the type M. M is fixed for the whole entry, so a string cannot stand beside a function. A
 * function that takes fewer parameters than its neighbours does compile, so check that each
 * language prints every value it is given: toplamTahmini, for example, needs both the amount and
 * the views in all three.
 */
type Uc<M> = [tr: M, en: M, az: M];

/**
 * Texts that the big tables lack, in three languages. To add one, write it under the folder whose view shows it:
 *   bosRaf: ['Bu rafta kitap yok', 'This shelf is empty', 'Bu rəfdə kitab yoxdur'],
 * and read it in the view:
 *   const ek = useEkMetin();
 *   ek('bosRaf')
 * A text with a number or a name in it is a function in each language: ek('istekSayisi')(3).
 */
export const ekMetinler = {
  // api
  baglantidaHata: [
    'Bağlantıda bir hata oldu.',
    'There was an error in the connection',
    'Bağlantıda xəta baş verdi',
  ],
  sunucuHatasi: ['Sunucu kaynaklı bir hata oluştu', 'An error occurred', 'Xəta baş verdi'],

  // app
  eskiAndroidBaslik: ['Hata', 'Error', 'Xəta'],
  eskiAndroid: [
    "Android sürümünüz 5.1'den eski olduğu için Lirevo'yu kullanırken bazı sorunlar yaşayabilirsiniz.",
    'Your Android version is older than 5.1, so you may run into some problems while using Lirevo.',
    'Android versiyanız 5.1-dən köhnə olduğu üçün Lirevo-dan istifadə edərkən bəzi problemlərlə qarşılaşa bilərsiniz.',
  ],

  // features/ads
  gonderiBaglantisi: ['Gönderi bağlantısı', 'Link of the post', 'Paylaşımın keçidi'],
  baglantiKopyalayin: [
    'Bu alana reklamını yapmak istediğiniz gönderinin bağlantısını (linkini) kopyalamalısınız.',
    'Paste the link of the post that you want to promote.',
    'Bu sahəyə reklamını etmək istədiyiniz paylaşımın keçidini (linkini) kopyalamalısınız.',
  ],
  baglantiNerede: [
    'Gönderi bağlantısını, gönderinin köşesindeki',
    'You can copy the link by pressing',
    'Paylaşımın keçidini, paylaşımın küncündəki',
  ],
  baglantiUcNokta: [
    '(üç nokta) simgesine tıklayarak kopyalayabilirsiniz.',
    '(three dots) in the corner of the post.',
    '(üç nöqtə) işarəsinə toxunaraq kopyalaya bilərsiniz.',
  ],
  istatistiktenReklam: [
    'Ayrıca gönderi istatistiklerinden de doğrudan reklam oluşturabilirsiniz.',
    'You can also create an ad right from the statistics of a post.',
    'Həmçinin paylaşımın statistikasından da birbaşa reklam yarada bilərsiniz.',
  ],
  gonderiUygunDegil: [
    'Bu gönderi uygun değil.',
    'This post cannot be promoted.',
    'Bu paylaşım uyğun deyil.',
  ],
  reklamGonderisi: ['Reklam yapılacak gönderi:', 'Post to promote:', 'Reklam ediləcək paylaşım:'],
  gonderiyiDegistir: ['Gönderiyi Değiştir', 'Change Post', 'Paylaşımı Dəyişdir'],
  toplamTutar: ['Toplam harcanacak tutar (₺)', 'Total budget (₺)', 'Ümumi xərclənəcək məbləğ (₺)'],
  toplamEnAz: [
    (enAz) => `Toplam harcanacak tutar en az ₺${enAz} olmalıdır.`,
    (enAz) => `The total budget must be at least ₺${enAz}.`,
    (enAz) => `Ümumi xərclənəcək məbləğ ən az ₺${enAz} olmalıdır.`,
  ],
  toplamTahmini: [
    (tutar, gosterim) => `Reklamınız ₺${tutar} harcayarak tahmini ${gosterim} gösterim alacaktır.`,
    (tutar, gosterim) => `Spending ₺${tutar}, your ad will get about ${gosterim} views.`,
    (tutar, gosterim) => `Reklamınız ₺${tutar} xərcləyərək təxminən ${gosterim} baxış alacaq.`,
  ],
  toplamBilgi: [
    'Reklamınız en fazla bu tutara kadar harcama yapabilecektir.',
    'Your ad will spend no more than this.',
    'Reklamınız ən çox bu məbləğə qədər xərcləyə biləcək.',
  ],
  toplamTutariGirin: [
    'Toplam harcanacak tutarı girmelisiniz.',
    'Enter the total budget.',
    'Ümumi xərclənəcək məbləği daxil etməlisiniz.',
  ],
  gunlukSinirEkle: [
    'Günlük harcama sınırı ekle',
    'Add a daily limit',
    'Gündəlik xərc həddi əlavə et',
  ],
  istegeBaglidir: ['(isteğe bağlıdır)', '(optional)', '(istəyə bağlıdır)'],
  gunlukSinir: ['Günlük harcama sınırı (₺)', 'Daily limit (₺)', 'Gündəlik xərc həddi (₺)'],
  gunlukEnAz: [
    (enAz) => `Günlük harcama sınırı en az ₺${enAz} olmalıdır.`,
    (enAz) => `The daily limit must be at least ₺${enAz}.`,
    (enAz) => `Gündəlik xərc həddi ən az ₺${enAz} olmalıdır.`,
  ],
  gunlukTahmini: [
    (gosterim) => `Reklamınız günlük tahmini ${gosterim} gösterim alacaktır.`,
    (gosterim) => `Your ad will get about ${gosterim} views a day.`,
    (gosterim) => `Reklamınız gündə təxminən ${gosterim} baxış alacaq.`,
  ],
  gunlukBilgi: [
    'Reklamınızın günlük harcama sınırıdır. 1 gün içerisinde bu sınırın üstünde harcama yapılmaz. İsteğe bağlıdır.',
    'Your ad spends no more than this in one day. Optional.',
    'Reklamınızın gündəlik xərc həddidir. 1 gün ərzində bu həddən artıq xərclənmir. İstəyə bağlıdır.',
  ],
  reklamOlusturuldu: [
    'Reklamınız başarıyla oluşturuldu.',
    'Your ad has been created.',
    'Reklamınız uğurla yaradıldı.',
  ],
  reklamCevapsiz: [
    'Yanıt alınamadı. Reklamınız oluşturulmuş olabilir: yeniden denemeden önce reklamlarınıza bakın.',
    'No answer came. Your ad may have been created: look at your ads before you try again.',
    'Cavab alınmadı. Reklamınız yaradılmış ola bilər: yenidən cəhd etməzdən əvvəl reklamlarınıza baxın.',
  ],
  gonderiCevapsiz: [
    'Yanıt alınamadı. Gönderiniz paylaşılmış olabilir: yeniden denemeden önce profilinize bakın.',
    'No answer came. Your post may have been shared: look at your profile before you try again.',
    'Cavab alınmadı. Paylaşımınız yayımlanmış ola bilər: yenidən cəhd etməzdən əvvəl profilinizə baxın.',
  ],
  grupCevapsiz: [
    'Yanıt alınamadı. Grubunuz kurulmuş olabilir: yeniden denemeden önce mesajlarınıza bakın.',
    'No answer came. Your group may have been made: look at your messages before you try again.',
    'Cavab alınmadı. Qrupunuz yaradılmış ola bilər: yenidən cəhd etməzdən əvvəl mesajlarınıza baxın.',
  ],
  iletisimCevapsiz: [
    'Yanıt alınamadı. Mesajınız bize ulaşmış olabilir.',
    'No answer came. Your message may have reached us.',
    'Cavab alınmadı. Mesajınız bizə çatmış ola bilər.',
  ],
  kayitCevapsiz: [
    'Yanıt alınamadı. Kayıt eklenmiş olabilir: yeniden göndermeden önce aramada bakın.',
    'No answer came. The record may have been added: look for it in the search before you send it again.',
    'Cavab alınmadı. Qeyd əlavə edilmiş ola bilər: yenidən göndərməzdən əvvəl axtarışda baxın.',
  ],
  islemCevapsiz: [
    'Yanıt alınamadı. İşleminiz yapılmış olabilir: yeniden göndermeden önce isteğe bakın.',
    'No answer came. It may have been done: look at the request before you send it again.',
    'Cavab alınmadı. Əməliyyatınız edilmiş ola bilər: yenidən göndərməzdən əvvəl istəyə baxın.',
  ],
  istekCevapsiz: [
    'Yanıt alınamadı. İsteğiniz ulaşmış olabilir: yeniden göndermeden önce isteklerinize bakın.',
    'No answer came. Your request may have arrived: look at your requests before you send it again.',
    'Cavab alınmadı. İstəyiniz çatmış ola bilər: yenidən göndərməzdən əvvəl istəklərinizə baxın.',
  ],
  bakiyeniz: [
    (bakiye) => `Bakiyeniz: ₺${bakiye}`,
    (bakiye) => `Your balance: ₺${bakiye}`,
    (bakiye) => `Balansınız: ₺${bakiye}`,
  ],
  lirevoNedir: ['Lirevo nedir?', 'What is Lirevo?', 'Lirevo nədir?'],
  lirevoNedirCevap: [
    'Lirevo, kitap okurlarının buluştuğu sosyal ağdır. Milyonlarca okur yıllardır burada kitaplarını kaydediyor, alıntı ve inceleme paylaşıyor.',
    'Lirevo is a social network for readers of books. For years, millions of readers have kept their books here and shared quotes and reviews.',
    'Lirevo kitab oxucularının görüşdüyü sosial şəbəkədir. Milyonlarla oxucu illərdir burada kitablarını qeyd edir, sitat və rəy paylaşır.',
  ],
  nedenReklam: [
    'Lirevo neden reklam gösteriyor?',
    'Why does Lirevo show ads?',
    'Lirevo niyə reklam göstərir?',
  ],
  nedenReklamCevap: [
    "Reklamlar Lirevo'nun temel giderlerini karşılar. Böylece Lirevo kesintisiz ve ücretsiz kalabilir.",
    'Ads cover the main costs of Lirevo, so that it can stay free of charge and without interruption.',
    'Reklamlar Lirevo-nun əsas xərclərini qarşılayır. Beləliklə Lirevo fasiləsiz və pulsuz qala bilir.',
  ],

  // features/books/sheet
  okuyacagim: ['Okuyacağım', 'Want to read', 'Oxuyacağam'],
  okudum: ['Okudum', 'Read', 'Oxudum'],
  okuyorum: ['Okuyorum', 'Reading', 'Oxuyuram'],
  yarimBiraktim: ['Yarım bıraktım', 'Gave up', 'Yarımçıq qoydum'],
  uyeKitapGiris: [
    'Kitapları raflarınıza ekleyebilmeniz için giriş yapmalısınız.',
    'You need to sign in to add books to your shelves.',
    'Kitabları rəflərinizə əlavə etmək üçün daxil olmalısınız.',
  ],
  kitapSeciniz: [
    'Lütfen bir kitap seçiniz.',
    'Please choose a book.',
    'Zəhmət olmasa bir kitab seçin.',
  ],
  basimEkle: ['Basım\nEkle', 'Add\nedition', 'Nəşr\nəlavə et'],
  farkliBaskiSec: ['Farklı bir baskı seç', 'Choose another edition', 'Başqa nəşr seç'],
  kitabiKaldir: ['Kitabı kaldır', 'Remove the book', 'Kitabı sil'],
  kitabiKaldirSorusu: [
    'Kitabı profilinizden kaldırmak istediğinize emin misiniz?',
    'Are you sure that you want to remove the book from your profile?',
    'Kitabı profilinizdən silmək istədiyinizə əminsiniz?',
  ],
  begen: ['Beğen', 'Like', 'Bəyən'],
  begendin: ['Beğendin', 'Liked', 'Bəyəndin'],
  kutuphanem: ['Kütüphanem', 'My library', 'Kitabxanam'],
  kutuphanemde: ['Kütüphanemde', 'In my library', 'Kitabxanamda'],
  ozelNotEkle: ['Özel not ekle', 'Add a private note', 'Şəxsi qeyd əlavə et'],
  notum: ['Notum: ', 'My note: ', 'Qeydim: '],
  ozelNotunuz: ['Özel Notunuz', 'Your private note', 'Şəxsi Qeydiniz'],
  sadeceSizGorursunuz: [
    'Sadece siz görebilirsiniz.',
    'Only you can see it.',
    'Yalnız siz görə bilərsiniz.',
  ],
  notunuz: ['Notunuz', 'Your note', 'Qeydiniz'],
  notuSil: ['Notu Sil', 'Delete the note', 'Qeydi Sil'],
  notuSilSorusu: [
    'Notu kalıcı olarak silmek istediğinize emin misiniz?',
    'Are you sure that you want to delete the note for good?',
    'Qeydi həmişəlik silmək istədiyinizə əminsiniz?',
  ],
  incelemeEkle: ['İnceleme ekle', 'Add a review', 'Rəy əlavə et'],
  incelemem: ['İncelemem: ', 'My review: ', 'Rəyim: '],
  iletiYaz: ['İleti', 'Post', 'Yazı'],
  alintiYaz: ['Alıntı', 'Quote', 'Sitat'],
  alintilarim: ['Alıntılarım', 'My quotes', 'Sitatlarım'],
  raflarim: ['Raflarım', 'My shelves', 'Rəflərim'],
  yeniRaf: ['Yeni', 'New', 'Yeni'],
  rafEkle: ['Raf Ekle', 'Add a shelf', 'Rəf Əlavə Et'],
  rafiDuzenle: ['Rafı Düzenle', 'Edit the shelf', 'Rəfi Redaktə Et'],
  rafiSil: ['Rafı sil', 'Delete the shelf', 'Rəfi sil'],
  rafiSilSorusu: [
    'Rafı kalıcı olarak silmek istediğinize emin misiniz?',
    'Are you sure that you want to delete the shelf for good?',
    'Rəfi həmişəlik silmək istədiyinizə əminsiniz?',
  ],
  rafBasligi: ['Rafınıza bir başlık verin', 'Give your shelf a title', 'Rəfinizə bir başlıq verin'],
  raftakiKitaplar: [
    (sayi) => `${sayi} Kitap`,
    (sayi) => `${sayi} ${Number(sayi) === 1 ? 'Book' : 'Books'}`,
    (sayi) => `${sayi} Kitab`,
  ],

  // features/books
  tur: ['Tür', 'Genre', 'Janr'],
  turler: ['Türler', 'Genres', 'Janrlar'],
  konu: ['Konu', 'Topic', 'Mövzu'],
  konular: ['Konular', 'Topics', 'Mövzular'],
  kitabinKonusu: ['Kitabın Konusu', 'Topics', 'Kitabın Mövzusu'],
  kitapIstatistikler: ['Kitap İstatistikleri', 'Book statistics', 'Kitab Statistikası'],
  butunIstatistikler: ['Bütün istatistikler', 'All editions', 'Bütün statistika'],
  basimIstatistikleri: ['Bu basımın istatistikleri', 'This edition', 'Bu nəşrin statistikası'],
  okurProfili: ['Kitabın okur profili', 'Who reads it', 'Kitabın oxucu profili'],
  icerikSecenekleri: ['Sayfa seçenekleri', 'Page options', 'Səhifə seçimləri'],
  icerikYok: ['İçerik yok', 'There is nothing here', 'Məzmun yoxdur'],

  // features/books/shelf
  kitaplikBos: [
    'Okuduğunuz ve okumak istediğiniz kitapları ekleyin, burada toplansınlar.',
    'Add the books that you have read or want to read, and they gather here.',
    'Oxuduğunuz və oxumaq istədiyiniz kitabları əlavə edin, burada toplansınlar.',
  ],
  kitapEkleniyor: [
    (ad) => `${ad} ekleniyor...`,
    (ad) => `Adding ${ad}...`,
    (ad) => `${ad} əlavə olunur...`,
  ],
  secilenKitap: ['kitabı', 'selected', 'kitab'],
  kitapSozu: ['kitap', 'books', 'kitab'],
  profilimdenKaldir: ['Profilimden kaldır', 'Remove from my profile', 'Profilimdən sil'],
  profilimdenKaldirSorusu: [
    'Bu işlemi gerçekleştirmek istediğinizden emin misiniz?',
    'Are you sure that you want to do this?',
    'Bunu etmək istədiyinizə əminsiniz?',
  ],
  topluTarihAyarla: ['Toplu tarih ayarla', 'Set one date for all', 'Hamısına tarix təyin et'],
  neZamanOkudunuz: ['Ne zaman okudunuz?', 'When did you read them?', 'Nə vaxt oxudunuz?'],

  // features/feed
  konuSecenekleri: ['Konu seçenekleri', 'Topic options', 'Mövzu seçimləri'],
  listeSecenekleri: ['Liste seçenekleri', 'List options', 'Siyahı seçimləri'],
  duzenlemeGecmisi: [
    (adi) => `[${adi}] Düzenleme Geçmişi`,
    (adi) => `[${adi}] Edit history`,
    (adi) => `[${adi}] Redaktə tarixçəsi`,
  ],
  aramaSonuclari: ['Arama Sonuçları', 'Search results', 'Axtarış nəticələri'],
  konuBulunamadi: ['Konu bulunamadı', 'Topic not found', 'Mövzu tapılmadı'],
  siralaDugmesi: ['Sırala', 'Sort', 'Sırala'],
  takipEttiklerim: ['Takip ettiklerim', 'Readers I follow', 'İzlədiklərim'],
  enIlgililer: ['En ilgililer', 'Most relevant', 'Ən uyğunlar'],
  yeniCikanlar: ['Yeni çıkanlar', 'New releases', 'Yeni çıxanlar'],
  enCokOkunanlar: ['En çok okunanlar', 'Most read', 'Ən çox oxunanlar'],
  enBegenilenler: ['En beğenilenler', 'Most liked', 'Ən bəyənilənlər'],
  enPopulerler: ['En popülerler', 'Most popular', 'Ən populyarlar'],
  enCokOkuyanlar: ['En çok okuyanlar', 'Read the most', 'Ən çox oxuyanlar'],
  enCokKitapInceleyenler: [
    'En çok kitap inceleyenler',
    'Reviewed the most books',
    'Ən çox kitaba rəy yazanlar',
  ],
  enCokAlintiEkleyenler: [
    'En çok alıntı ekleyenler',
    'Added the most quotes',
    'Ən çox sitat əlavə edənlər',
  ],
  enYeniler: ['En yeniler', 'Newest', 'Ən yenilər'],
  oneCikanlar: ['Öne çıkanlar', 'Featured', 'Önə çıxanlar'],
  ilgiGorenler: ['İlgi görenler', 'Trending', 'Maraq görənlər'],
  enEskiler: ['En eskiler', 'Oldest', 'Ən köhnələr'],

  // features/goals
  okur: ['Okur', 'Reader', 'Oxucu'],
  lirevoLogosu: ['Lirevo Logosu', 'Lirevo logo', 'Lirevo loqosu'],
  kareGoruntu: ['Kare', 'Square', 'Kvadrat'],
  dikeyGoruntu: ['Dikey', 'Portrait', 'Şaquli'],
  goruntuIzniYok: [
    'Lütfen kamera ve fotoğraflara erişim izni veriniz.',
    'Please allow access to the camera and the photos.',
    'Zəhmət olmasa kamera və şəkillərə giriş icazəsi verin.',
  ],

  // features/librarian
  istek: ['İstek', 'Request', 'İstək'],
  degisiklikKaydi: ['Kayıt', 'Change', 'Qeyd'],
  degisiklikOncesi: ['Öncesi:', 'Before:', 'Əvvəl:'],
  degisiklikFarki: ['Değişim:', 'Difference:', 'Dəyişiklik:'],
  degisiklikSonrasi: ['Sonrası:', 'After:', 'Sonra:'],
  degisiklikHepsi: ['Hepsini Göster', 'Show all', 'Hamısını Göstər'],
  ilgiliKitap: ['İlgili Kitap', 'About the book', 'Əlaqəli Kitab'],
  ilgiliYazar: ['İlgili Yazar', 'About the author', 'Əlaqəli Müəllif'],
  istekSahibi: ['İstek Sahibi', 'Asked by', 'İstək Sahibi'],
  cozumlenenler: ['Çözümlenenler', 'Solved', 'Həll olunanlar'],
  okurIstekleri: ['Okur İstekleri', "Readers' requests", 'Oxucu İstəkləri'],
  istekGonder: ['İstek Gönder', 'Send a request', 'İstək Göndər'],
  eksikBaskiBildir: ['Eksik baskı bildir', 'Report a missing edition', 'Çatışmayan nəşri bildir'],
  eksikBilgiBildir: [
    'Eksik veya hatalı bilgi bildir',
    'Report missing or wrong information',
    'Çatışmayan və ya səhv məlumatı bildir',
  ],
  kitabinBasligi: ['Kitabın başlığı', 'Title of the book', 'Kitabın başlığı'],
  kitabinYazari: ['Yazar', 'Author', 'Müəllif'],
  sayfaSayisi: ['Sayfa sayısı', 'Number of pages', 'Səhifə sayı'],
  aciklamaYaziniz: [
    'Lütfen bir açıklama yazınız.',
    'Please write a description.',
    'Zəhmət olmasa açıqlama yazın.',
  ],
  istekOlusturuldu: ['İstek Oluşturuldu', 'Request sent', 'İstək Yaradıldı'],
  istekOlusturulduBilgi: [
    'İsteğiniz gönüllü kütüphanecilerimiz tarafından kısa bir sürede işlenecektir.',
    'Our volunteer librarians will see to your request soon.',
    'İstəyiniz könüllü kitabxanaçılarımız tərəfindən qısa müddətdə işlənəcəkdir.',
  ],
  isteklerimeGit: ['İsteklerime Git', 'See my requests', 'İstəklərimə get'],
  kutuphanecilikBasvurusu: [
    'Kütüphanecilik Başvurusu',
    'Apply as a librarian',
    'Kitabxanaçılıq Müraciəti',
  ],
  basvuruBilgi: [
    "Lütfen en az birkaç cümleden oluşan ve Lirevo'da neden kütüphaneci olmak istediğinizi açıklayan bir başvuru yazısı yazın.",
    'Please write at least a few sentences about why you want to be a librarian at Lirevo.',
    "Zəhmət olmasa Lirevo'da niyə kitabxanaçı olmaq istədiyinizi bir neçə cümlə ilə yazın.",
  ],
  basvuruYap: ['BAŞVURU YAP', 'APPLY', 'MÜRACİƏT ET'],
  basvurumuKaldir: ['BAŞVURUMU KALDIR', 'WITHDRAW MY APPLICATION', 'MÜRACİƏTİMİ SİL'],
  onaylaBaslik: ['Onayla', 'Confirm', 'Təsdiqlə'],
  devamEdilsinMi: [
    'Devam etmek istediğinize emin misiniz?',
    'Are you sure that you want to go on?',
    'Davam etmək istədiyinizə əminsiniz?',
  ],
  formGeriGeldi: [
    'Kaydetmediğiniz bilgiler geri getirildi.',
    'What you had not saved is back.',
    'Yadda saxlamadığınız məlumatlar geri qaytarıldı.',
  ],

  // features/librarian
  devamSorusu: [
    'Devam etmek istediğinize emin misiniz?',
    'Are you sure that you want to go on?',
    'Davam etmək istədiyinizə əminsiniz?',
  ],
  gonderiBildirmeSorusu: [
    'Bu gönderiyi neden bildirmek istiyorsunuz?',
    'Why do you want to report this post?',
    'Bu paylaşımı niyə bildirmək istəyirsiniz?',
  ],
  okurBildirmeSorusu: [
    'Bu okuru neden bildirmek istiyorsunuz?',
    'Why do you want to report this reader?',
    'Bu oxucunu niyə bildirmək istəyirsiniz?',
  ],
  itiraziGeriAl: ['İTİRAZI GERİ AL', 'WITHDRAW APPEAL', 'ETİRAZI GERİ GÖTÜR'],
  itirazSonucu: ['İtiraz sonucu', 'Outcome of the appeal', 'Etirazın nəticəsi'],
  sonuc: ['Sonuç', 'Outcome', 'Nəticə'],
  okurSikayetEdildi: ['Okur Şikayet Edildi', 'Reader Reported', 'Oxucu Şikayət Edildi'],
  aciklamaYazmadiniz: [
    'Açıklama yazmadınız.',
    'You have not written an explanation.',
    'İzah yazmadınız.',
  ],
  okurBildirmektenVazgec: [
    'OKURU BİLDİRMEKTEN VAZGEÇ',
    'WITHDRAW THE REPORT',
    'OXUCUNU BİLDİRMƏKDƏN İMTİNA ET',
  ],
  okurBildirmektenVazgecSorusu: [
    'Okuru bildirmekten vazgeçmek istediğinize emin misiniz?',
    'Are you sure that you want to withdraw the report?',
    'Oxucunu bildirməkdən imtina etmək istədiyinizə əminsiniz?',
  ],
  ihlalBilgisi: [
    'Gönderiniz Topluluk Kurallarımızı ihlal ettiği gerekçesi ile yayından kaldırılmıştır. Böyle bir sorun yaşadığınız için üzgünüz. Gönderinizin kurallarımızı ihlal etmediğini düşünüyorsanız itiraz edebilirsiniz.',
    'Your post was taken down because it was found to break our Community Rules. We are sorry for the trouble. If you think that it does not break them, you can appeal.',
    'Paylaşımınız İcma Qaydalarımızı pozduğu üçün yayımdan çıxarılıb. Belə bir problem yaşadığınız üçün üzr istəyirik. Paylaşımınızın qaydalarımızı pozmadığını düşünürsünüzsə, etiraz edə bilərsiniz.',
  ],
  ihlalEdilenKural: ['İhlal edilen kural: ', 'Rule broken: ', 'Pozulan qayda: '],
  toplulukKurallari: ['TOPLULUK KURALLARI', 'COMMUNITY RULES', 'İCMA QAYDALARI'],
  itirazEt: ['İTİRAZ ET', 'APPEAL', 'ETİRAZ ET'],
  copZamani: ['Zaman', 'Time', 'Vaxt'],
  copIslemi: ['İşlem', 'Action', 'Əməliyyat'],
  gizleButonu: ['GİZLE', 'HIDE', 'GİZLƏT'],

  // features/messages

  // features/posts/card, body, reports
  gonderiSayfasinaGit: ['Gönderi sayfasına git', 'Go to the post', 'Paylaşım səhifəsinə keç'],
  puanVerdi: [
    (puan) => `${puan} puan verdi`,
    (puan) => `rated it ${puan}`,
    (puan) => `${puan} bal verdi`,
  ],

  // features/posts/comments, page
  yorumCevapsiz: [
    'Yanıt alınamadı. Yorumunuz gönderilmiş olabilir: yeniden denemeden önce yorumlara bakın.',
    'No answer came. Your comment may have been sent: look at the comments before you try again.',
    'Cavab alınmadı. Şərhiniz göndərilmiş ola bilər: yenidən cəhd etməzdən əvvəl şərhlərə baxın.',
  ],
  okurProfilResmi: [
    (ad) => `${ad} okurunun profil resmi`,
    (ad) => `Profile picture of ${ad}`,
    (ad) => `${ad} oxucusunun profil şəkli`,
  ],
  varsayilanOkurResmi: ['Varsayılan Okur Resmi', 'Default reader picture', 'Standart oxucu şəkli'],
  yorumuBegenenler: ['Yorumu Beğenenler', 'Liked by', 'Şərhi Bəyənənlər'],
  etiketEkle: ['Etiket ekle', 'Add a tag', 'Etiket əlavə et'],
  yorumuKucult: ['Yorumu küçült', 'Shrink the comment', 'Şərhi kiçilt'],
  yorumuDuzenle: ['Yorumu düzenle', 'Edit comment', 'Şərhi redaktə et'],
  yorumYazin: ['Lütfen bir yorum yazın.', 'Please write a comment.', 'Zəhmət olmasa şərh yazın.'],
  yanitYazin: ['Lütfen bir yanıt yazın.', 'Please write a reply.', 'Zəhmət olmasa cavab yazın.'],
  yorumGoruntulenemiyor: [
    'Yorum görüntülenemiyor.',
    "This comment can't be displayed.",
    'Şərh göstərilə bilmir.',
  ],
  yorumIcinGiris: [
    'Yorum yapabilmeniz için giriş yapmanız gerekmektedir.',
    'You need to sign in to comment.',
    'Şərh yazmaq üçün daxil olmalısınız.',
  ],
  yanitIcinGiris: [
    'Yanıt yazabilmeniz için giriş yapmanız gerekmektedir.',
    'You need to sign in to reply.',
    'Cavab yazmaq üçün daxil olmalısınız.',
  ],

  // features/posts/compose
  yeniGonderi: ['Yeni gönderi', 'New post', 'Yeni paylaşım'],
  fotograf: ['Fotoğraf', 'Photo', 'Şəkil'],
  fotografEkle: ['Fotoğraf ekle', 'Add a photo', 'Şəkil əlavə et'],
  fotografiKaldir: ['Fotoğrafı kaldır', 'Remove the photo', 'Şəkli sil'],

  // features/posts/lists
  konuyaOzguGonderiler: [
    'Konuya Özgü Gönderiler',
    'Topic-specific posts',
    'Mövzuya Özəl Paylaşımlar',
  ],
  arsivNotu: [
    'Arşivlenmiş gönderilerinizi sadece siz görebilirsiniz.',
    'Only you can see your archived posts.',
    'Arxivlənmiş paylaşımlarınızı yalnız siz görə bilərsiniz.',
  ],
  konuyaOzguNotu: [
    'Bu gönderiler sadece konu ile ilgili okurlara gösterilir. Profilinizde görüntülenmez.',
    "These posts are only shown to readers interested in their topic. They don't appear on your profile.",
    'Bu paylaşımlar yalnız mövzu ilə maraqlanan oxuculara göstərilir. Profilinizdə görünmür.',
  ],

  // features/posts/header, footer
  tekYorum: ['Yorum', 'Comment', 'Şərh'],
  begenmeYapilamaz: [
    'Bu gönderi için beğenme yapılamaz',
    "This post can't be liked",
    'Bu paylaşımı bəyənmək olmur',
  ],
  ilkBegeni: [
    'Bir gönderiyi beğendiniz. 🎉',
    'You liked a post. 🎉',
    'Bir paylaşımı bəyəndiniz. 🎉',
  ],
  ilkBegeniBilgi: [
    '⚡ Bir gönderiye iki defa dokunarak da gönderiyi beğenebileceğinizi biliyor muydunuz?',
    '⚡ Did you know that you can also like a post by tapping it twice?',
    '⚡ Bir paylaşıma iki dəfə toxunmaqla da onu bəyənə biləcəyinizi bilirdinizmi?',
  ],
  gonderiKaydedildi: ['Gönderi kaydedildi.', 'Post saved.', 'Paylaşım yadda saxlanıldı.'],
  gonderiKaydedilenlerdenCikti: [
    'Gönderi kaydedilenlerden çıkarıldı.',
    'Post removed from saved.',
    'Paylaşım yadda saxlanılanlardan çıxarıldı.',
  ],
  gonderiyiBegenenler: ['Gönderiyi Beğenenler', 'Liked by', 'Paylaşımı Bəyənənlər'],
  gonderiyiPaylasanlar: ['Gönderiyi Paylaşanlar', 'Reposted by', 'Paylaşımı Yenidən Paylaşanlar'],
  okurSayisi: [
    (sayi) => `${sayi} Okur`,
    (sayi) => `${sayi} ${Number(sayi) === 1 ? 'Reader' : 'Readers'}`,
    (sayi) => `${sayi} Oxucu`,
  ],

  // features/posts/menu
  gonderiSecenekleri: ['Gönderi Seçenekleri', 'Post options', 'Paylaşım seçimləri'],
  baglantiKopyalandi: ['Bağlantı kopyalandı.', 'Link copied.', 'Keçid kopyalandı.'],
  kopyalandi: ['Kopyalandı', 'Copied', 'Kopyalandı'],

  // features/posts/photos

  // features/posts/stats, short, lists

  // features/posts/video

  // features/readers
  takipEdin: [
    'İlginizi çeken okurları takip edin, paylaşımları burada görünsün.',
    'Follow readers who interest you, and their posts show here.',
    'Maraqlı oxucuları izləyin, paylaşımları burada görünsün.',
  ],
  yeniMesajinizYok: ['Yeni mesajınız yok', 'Nothing new yet', 'Yeni mesajınız yoxdur'],
  sinirlar: ['Sınırlar', 'Limits', 'Limitlər'],
  kontrolYorumSilinme: [
    'Bir gönderiye yorum yaptığınızda, gönderi sahibi yorumunuzu kaldırabilir. Bu sayının yüksek olması, birden fazla okurun kendilerine yaptığınız yorumları sildiğini gösterir. Lütfen yorum yaparken topluluk kurallarına uyunuz.',
    'When you comment on a post, its author can remove your comment. A high number shows that several readers have deleted what you wrote to them. Please follow the community rules when you comment.',
    'Bir paylaşıma şərh yazdığınızda paylaşımın sahibi şərhinizi silə bilər. Bu sayın yüksək olması bir neçə oxucunun onlara yazdığınız şərhləri sildiyini göstərir. Zəhmət olmasa şərh yazarkən icma qaydalarına əməl edin.',
  ],
  kontrolAlinti: [
    'Alıntılar, okuduğunuz kitaplardan beğendiğiniz cümlelerden oluşur.',
    'Quotes are sentences that you liked in the books you read.',
    'Sitatlar oxuduğunuz kitablardan bəyəndiyiniz cümlələrdən ibarətdir.',
  ],
  kontrolEposta: [
    'Hesap ayarlarınızdan e-postanızı onaylamalısınız.',
    'Confirm your email address in your account settings.',
    'Hesab ayarlarınızdan e-poçtunuzu təsdiqləməlisiniz.',
  ],
  kontrolGun: [
    "Lirevo'ya kayıt olma tarihiniz üzerinden geçmesi gereken gün sayısı.",
    'The number of days that must pass after you joined Lirevo.',
    'Lirevo-ya qeydiyyat tarixinizdən keçməli olan günlərin sayı.',
  ],
  kontrolInceleme: [
    'İncelemeler, kitaplarla ilgili yorumlarınızdır.',
    'Reviews are what you think of the books you read.',
    'Rəylər kitablar haqqında fikirlərinizdir.',
  ],
  kontrolKayit: [
    "Lirevo'ya kayıt olup giriş yapmış olmanız gerekmektedir.",
    'You need to join Lirevo and sign in.',
    'Lirevo-da qeydiyyatdan keçib daxil olmalısınız.',
  ],
  kontrolOkuma: [
    'Okudum olarak işaretlediğiniz kitap sayısı',
    'The number of books that you marked as read',
    'Oxudum kimi işarələdiyiniz kitabların sayı',
  ],
  kontrolOkurSikayet: [
    'Mesaj isteği gönderdiğiniz okurlar tarafından hakkınızda yapılan şikayetler.',
    'Complaints about you by readers to whom you sent a message request.',
    'Mesaj istəyi göndərdiyiniz oxucuların sizdən etdiyi şikayətlər.',
  ],
  kontrolPuan: [
    'Bütün etkileşimlerinize dayalı olarak Lirevo tarafından otomatik olarak puanınız oluşur.',
    'Lirevo works out your score by itself from all that you do here.',
    'Bütün fəaliyyətinizə əsasən Lirevo balınızı avtomatik hesablayır.',
  ],
  kontrolSikayet: [
    'Paylaşımlarınız hakkında kabul edilmiş şikayet sayısı.',
    'The number of accepted complaints about your posts.',
    'Paylaşımlarınız haqqında qəbul edilmiş şikayətlərin sayı.',
  ],
  kontrolBekleme: [
    'Bu sürede yeni bir şikayet olmazsa, süre bittiğinde bu madde otomatik olarak onaylanacaktır.',
    'If no new complaint comes in this time, this passes by itself when the time is over.',
    'Bu müddətdə yeni şikayət olmasa, müddət bitdikdə bu maddə avtomatik təsdiqlənəcək.',
  ],
  okuruSessizeAl: ['Okuru sessize al', 'Mute', 'Səssizə al'],
  okurSessizeAlindi: [
    'Okur sessize alındı.',
    'You have muted this reader.',
    'Bu oxucunu səssizə aldınız.',
  ],
  okurunSesiAcildi: [
    'Okurun sesi açıldı.',
    'You have unmuted this reader.',
    'Bu oxucunun səsini açdınız.',
  ],

  // features/readers/profile
  gonderiIstatistikleriniz: [
    'Gönderilerinizin Toplam İstatistikleri',
    'Statistics of all your posts',
    'Paylaşımlarınızın Ümumi Statistikası',
  ],
  kapakFotografi: ['Kapak fotoğrafı', 'Cover photo', 'Üz qabığı şəkli'],
  okurSecenekleri: ['Profil seçenekleri', 'Profile options', 'Profil seçimləri'],
  suAndaOkuduguKitap: ['Şu anda okuduğu kitap', 'Reading now', 'Hazırda oxuduğu kitab'],
  suAndaOkuduguKitaplar: ['Şu anda okuduğu kitaplar', 'Reading now', 'Hazırda oxuduğu kitablar'],
  rafKitapSayisi: [
    (sayi) => `${sayi} kitap`,
    (sayi) => `${sayi} ${Number(sayi) === 1 ? 'book' : 'books'}`,
    (sayi) => `${sayi} kitab`,
  ],

  // features/readers/profile/edit
  kapagiDegistir: [
    'Kapak fotoğrafını değiştir',
    'Change the cover photo',
    'Üz qabığı şəklini dəyiş',
  ],
  profilResminiDegistir: [
    'Profil fotoğrafını değiştir',
    'Change the profile photo',
    'Profil şəklini dəyiş',
  ],
  istegeBagli: ['İsteğe bağlı', 'Optional', 'İstəyə bağlı'],
  cinsiyetBelirtin: [
    'Lütfen cinsiyetinizi belirtin',
    'Please choose your gender',
    'Zəhmət olmasa cinsinizi göstərin',
  ],
  dogumYeriniz: ['Doğum yeriniz', 'Place of birth', 'Doğum yeriniz'],
  egitiminiz: ['Eğitiminiz', 'Education', 'Təhsiliniz'],
  mesleginiz: ['Mesleğiniz', 'Profession', 'Peşəniz'],
  yasadiginizYer: ['Yaşadığınız yer', 'Where you live', 'Yaşadığınız yer'],
  biyografiniz: ['Mini biyografiniz', 'Short biography', 'Qısa bioqrafiyanız'],
  biyografiSorusu: [
    'Kendinizi birkaç cümle ile anlatır mısınız? Biyografiniz profilinizde herkese açık olarak gösterilir.',
    'Who are you, in a few sentences? Everyone can read this on your profile.',
    'Özünüzü bir neçə cümlə ilə təsvir edərsinizmi? Bioqrafiyanız profilinizdə hamıya açıq göstərilir.',
  ],
  profilimiGuncelle: ['PROFİLİMİ GÜNCELLE', 'UPDATE MY PROFILE', 'PROFİLİMİ YENİLƏ'],

  // features/readers/links
  ornek: [(yazi) => `Örnek: ${yazi}`, (yazi) => `Example: ${yazi}`, (yazi) => `Nümunə: ${yazi}`],
  gonder: ['Gönder', 'Send', 'Göndər'],
  degerGirin: [
    'Lütfen bir değer giriniz.',
    'Please enter a value.',
    'Zəhmət olmasa dəyər daxil edin.',
  ],
  baglantiEklendi: ['Bağlantı eklendi.', 'Link added.', 'Keçid əlavə edildi.'],
  baglantiDuzenlendi: ['Bağlantı düzenlendi.', 'Link changed.', 'Keçid redaktə edildi.'],
  asagiTasi: ['Aşağı taşı', 'Move down', 'Aşağı keçir'],
  yukariTasi: ['Yukarı taşı', 'Move up', 'Yuxarı keçir'],
  baglantiYok: ['Henüz bağlantı eklenmedi', 'There are no links yet', 'Hələ keçid əlavə edilməyib'],
  baglantiSayilari: [
    (gosterim, tiklama) => `${gosterim} gösterim · ${tiklama} tıklanma`,
    (gosterim, tiklama) => `${gosterim} views · ${tiklama} clicks`,
    (gosterim, tiklama) => `${gosterim} baxış · ${tiklama} klik`,
  ],
  istatistikleriSizGorursunuz: [
    'İstatistikleri sadece siz görebilirsiniz.',
    'Only you can see the statistics.',
    'Statistikanı yalnız siz görə bilərsiniz.',
  ],
  numaraliGonderi: [
    (no) => `#${no} nolu gönderi`,
    (no) => `Post #${no}`,
    (no) => `#${no} nömrəli paylaşım`,
  ],
  baglantiHarici: ['Harici bağlantı', 'Web address', 'Xarici keçid'],
  baglantiHariciBilgi: [
    'http ile başlayan harici bağlantı',
    'A web address that begins with http',
    'http ilə başlayan xarici keçid',
  ],
  baglantiBaslik: ['Başlık', 'Heading', 'Başlıq'],
  baglantiBaslikOrnegi: ['Sosyal Medya Hesaplarım', 'My social media', 'Sosial Media Hesablarım'],
  baglantiBaslikBilgi: [
    'Bağlantıları birbirinden ayırıp gruplandırmak için başlık ekleyebilirsiniz.',
    'Headings put your links into groups.',
    'Keçidləri qruplaşdırmaq üçün başlıq əlavə edə bilərsiniz.',
  ],
  baglantiKitap: ['Kitap', 'Book', 'Kitab'],
  baglantiKitapBilgi: [
    'Öne çıkarmak istediğiniz kitabın Lirevo profili',
    'The Lirevo page of a book that you want to show',
    'Önə çıxarmaq istədiyiniz kitabın Lirevo profili',
  ],
  baglantiYazar: ['Yazar', 'Author', 'Müəllif'],
  baglantiYazarBilgi: [
    'Öne çıkarmak istediğiniz yazarın Lirevo profili',
    'The Lirevo page of an author that you want to show',
    'Önə çıxarmaq istədiyiniz müəllifin Lirevo profili',
  ],
  baglantiGonderi: ['Gönderi', 'Post', 'Paylaşım'],
  baglantiGonderiBilgi: [
    "Öne çıkarmak istediğiniz gönderinin bağlantısı. Gönderi bağlantısını kopyalamak için gönderinizdeki üç nokta düğmesinden 'bağlantıyı kopyala' düğmesini kullanabilirsiniz.",
    "The address of a post that you want to show. To copy it, open the post's three-dot menu and press 'Copy link'.",
    'Önə çıxarmaq istədiyiniz paylaşımın keçidi. Keçidi kopyalamaq üçün paylaşımın üç nöqtə menyusundan istifadə edin.',
  ],
  baglantiLirevo: ['Lirevo Profili', 'Lirevo profile', 'Lirevo Profili'],
  baglantiLirevoBilgi: [
    '@ ile başlayan Lirevo profili kullanıcı adı',
    'The Lirevo user name, which begins with @',
    '@ ilə başlayan Lirevo istifadəçi adı',
  ],
  baglantiFacebookBilgi: [
    'Facebook kullanıcı adınız',
    'Your Facebook user name',
    'Facebook istifadəçi adınız',
  ],
  baglantiTwitterBilgi: [
    '@ ile başlayan Twitter kullanıcı adınız',
    'Your Twitter user name, which begins with @',
    '@ ilə başlayan Twitter istifadəçi adınız',
  ],
  baglantiInstagramBilgi: [
    '@ ile başlayan Instagram kullanıcı adınız',
    'Your Instagram user name, which begins with @',
    '@ ilə başlayan Instagram istifadəçi adınız',
  ],
  baglantiYoutubeBilgi: [
    'YouTube kanalınızın, videonuzun ya da çalma listenizin bağlantısı',
    'The address of your YouTube channel, video or playlist',
    'YouTube kanalınızın, videonuzun və ya pleylistinizin keçidi',
  ],
  baglantiLinkedinBilgi: [
    'Linkedin profilinizin bağlantısı',
    'The address of your LinkedIn profile',
    'Linkedin profilinizin keçidi',
  ],
  baglantiTiktokBilgi: [
    '@ ile başlayan TikTok kullanıcı adınız',
    'Your TikTok user name, which begins with @',
    '@ ilə başlayan TikTok istifadəçi adınız',
  ],
  baglantiSpotifyBilgi: [
    'Spotify profilinizin veya Spotify çalma listenizin bağlantısı',
    'The address of your Spotify profile or playlist',
    'Spotify profilinizin və ya pleylistinizin keçidi',
  ],
  baglantiGithubBilgi: [
    'GitHub kullanıcı adınız',
    'Your GitHub user name',
    'GitHub istifadəçi adınız',
  ],

  // features/messages
  yeniMesajYok: ['Yeni mesajınız yok', 'You have no new messages', 'Yeni mesajınız yoxdur'],
  yeniMesajYaz: ['Yeni bir mesaj yaz', 'Write a new message', 'Yeni mesaj yaz'],
  yeniMesaj: ['YENİ MESAJ', 'NEW MESSAGE', 'YENİ MESAJ'],
  kamera: ['Kamera', 'Camera', 'Kamera'],
  galeri: ['Galeri', 'Gallery', 'Qalereya'],
  sesKaydet: ['Sesli mesaj kaydet', 'Record a voice message', 'Səsli mesaj yaz'],
  oynat: ['Oynat', 'Play', 'Oxut'],
  duraklat: ['Duraklat', 'Pause', 'Dayandır'],
  okurSecilmedi: ['Okur seçilmedi', 'No reader chosen', 'Oxucu seçilməyib'],
  dahaFazlaBilgi: ['Daha fazla bilgi', 'Learn more', 'Daha çox məlumat'],
  mesajiniz: ['Mesajınız...', 'Your message...', 'Mesajınız...'],

  // features/stories
  okumayaBasla: ['Okumaya Başla', 'Start Reading', 'Oxumağa Başla'],
  okumayaDevamEt: ['Okumaya Devam Et', 'Continue Reading', 'Oxumağa Davam Et'],
  tamamlandi: ['Tamamlandı', 'Finished', 'Tamamlandı'],
  devamEdiyor: ['Devam Ediyor', 'Ongoing', 'Davam Edir'],
  hikayeKaldirmaUyarisi: [
    'Birden fazla hikayenizin yayından kaldırılması, hikaye paylaşımınızın engellenmesine, hesabınızın kapanmasına neden olabilir.',
    'If several of your stories are taken down, you may lose the right to publish stories, or your account.',
    'Bir neçə hekayənizin yayımdan çıxarılması hekayə paylaşmağınızın dayandırılmasına, hesabınızın bağlanmasına səbəb ola bilər.',
  ],
  sikayetSebebi: ['Şikayet Sebebi', 'Reason', 'Şikayət Səbəbi'],
  sikayetSebebiSecin: [
    'Lütfen bir şikayet sebebi seçiniz',
    'Please choose a reason',
    'Zəhmət olmasa, şikayət səbəbini seçin',
  ],
  sikayetiAciklayin: [
    'Lütfen şikayetinizi açıklayınız',
    'Please explain your complaint',
    'Zəhmət olmasa, şikayətinizi izah edin',
  ],
  hikayeKesfetmeAyarlari: [
    'Hikaye Keşfetme Ayarları',
    'Story Discovery Settings',
    'Hekayə Kəşfi Ayarları',
  ],
  yetiskinIcerigi: ['Yetişkin İçeriği', 'Adult Content', 'Yetkin Məzmunu'],
  yetiskinIcerigiBilgi: [
    'Yetişkin hikayeler, müstehcen, şiddet ya da benzeri öğeler içerebilir. Bu ayarı açarsanız arama, keşfet ve önerilerde yetişkin içerikler de görebilirsiniz.',
    'Adult stories may hold explicit, violent or similar matter. If you turn this on, you may see them in search, discovery and suggestions.',
    'Yetkin hekayələrində ədəbsiz, zorakı və ya bənzər məqamlar ola bilər. Bu ayarı açsanız, axtarış, kəşf və təkliflərdə belə məzmun da görə bilərsiniz.',
  ],
  hikayeKategorisi: ['Hikaye kategorisi', 'Story category', 'Hekayə kateqoriyası'],

  // features/settings
  geceCihazaGore: [
    'Cihaz ayarlarına göre ayarla',
    "Follow the phone's settings",
    'Cihazın ayarlarına uyğunlaşdır',
  ],
  geceCihazaGoreBilgi: [
    "Bu ayarı açarsanız, iPhone'unuzun ayarlarından koyu modu açtığınızda Lirevo'da da gece modu açılır.",
    "If you turn this on, Lirevo goes dark whenever you turn on dark mode in your phone's settings.",
    'Bu ayarı açsanız, telefonunuzun ayarlarında tünd rejimi açdıqda Lirevo-da da gecə rejimi açılır.',
  ],
  geceHepAcik: ['Her zaman açık', 'Always on', 'Həmişə açıq'],
  geceOtomatik: ['Otomatik', 'Automatic', 'Avtomatik'],
  geceOtomatikBilgi: [
    'Gece modu karanlık çöktüğünde otomatik olarak açılır. Gündüz de otomatik olarak kapatılır.',
    'Dark mode turns on by itself when night falls, and off again in the morning.',
    'Gecə rejimi hava qaralanda avtomatik açılır, səhər isə avtomatik bağlanır.',
  ],

  // features/stories
  bolumBirlesti: [
    'Bu bölüm başka bir cihazda da değişmiş. Oradaki değişiklikler metne eklendi: bakıp yeniden güncelleyin.',
    'This chapter was changed on another device too. Those changes are in the text now: have a look and update again.',
    'Bu bölmə başqa cihazda da dəyişdirilib. Oradakı dəyişikliklər mətnə əlavə edildi: baxıb yenidən yeniləyin.',
  ],
  bolumSilinmis: [
    'Bu bölüm silinmiş. Yazdıklarınız burada duruyor, kopyalayabilirsiniz.',
    'This chapter has been deleted. Your words are still here for you to copy.',
    'Bu bölmə silinib. Yazdıqlarınız burada qalır, kopyalaya bilərsiniz.',
  ],
  hikayeyiYayinla: ['Hikayeyi Yayınla', 'Publish the Story', 'Hekayəni Yayımla'],
  hikayeyiTaslakYap: ['Hikayeyi Taslak Yap', 'Make the Story a Draft', 'Hekayəni Qaralama Et'],
  hikayeYayinOnayi: [
    'Bu hikayenin sizin özgün çalışmanız olduğunu, şayet özgün çalışmanız değilse gerekli izinleri alarak yayınladığınızı onaylıyor musunuz? Aksi takdirde, hikayeniz silinebilir ve hesabınız kapatılabilir. Olası bir hukuki ihlal durumunda sorumluluk size aittir.',
    'Do you confirm that this story is your own original work or, if it is not, that you publish it with the permissions needed? Otherwise your story may be deleted and your account closed. You are responsible for any breach of the law.',
    'Bu hekayənin sizin orijinal əsəriniz olduğunu, əks halda lazımi icazələri alaraq yayımladığınızı təsdiqləyirsiniz? Əks təqdirdə hekayəniz silinə və hesabınız bağlana bilər. Mümkün hüquqi pozuntuya görə məsuliyyət sizə aiddir.',
  ],
  hikayeTaslakOnayi: [
    'Hikayeyi taslak yaparak yayından kaldırmak istediğinize emin misiniz?',
    'Are you sure that you want to make the story a draft and take it off publication?',
    'Hekayəni qaralama edərək yayımdan çıxarmaq istədiyinizə əminsiniz?',
  ],
  tamamlandiIsaretle: [
    "'Tamamlandı' olarak işaretle",
    "Mark as 'Completed'",
    "'Tamamlandı' kimi işarələ",
  ],
  devamEdiyorIsaretle: [
    "'Devam Ediyor' olarak işaretle",
    "Mark as 'Ongoing'",
    "'Davam Edir' kimi işarələ",
  ],
  hikayeyiSil: ['Hikayeyi Sil', 'Delete the Story', 'Hekayəni Sil'],
  hikayeSilOnayi: [
    'Hikayeyi kalıcı olarak silmek istediğinize emin misiniz?',
    'Are you sure that you want to delete the story for good?',
    'Hekayəni həmişəlik silmək istədiyinizə əminsiniz?',
  ],

  // features/settings
  mesajAyarlari: ['Mesaj Ayarları', 'Message Settings', 'Mesaj Tənzimləmələri'],
  eskiSifreniz: ['Eski şifreniz', 'Your current password', 'Köhnə şifrəniz'],
  guncelle: ['GÜNCELLE', 'UPDATE', 'YENİLƏ'],
  sifrenizGuncellendi: [
    'Şifreniz başarıyla güncellendi.',
    'Your password has been updated.',
    'Şifrəniz uğurla yeniləndi.',
  ],
  sifreCevapsiz: [
    'Yanıt alınamadı. Şifreniz değişmiş olabilir: eskisi kabul edilmezse yenisini deneyin.',
    'No answer came. Your password may have changed: if the current one is refused, try the new one.',
    'Cavab alınmadı. Şifrəniz dəyişmiş ola bilər: köhnəsi qəbul edilməsə, yenisini yoxlayın.',
  ],
  epostaAyarlari: ['E-posta ayarları', 'Email settings', 'E-poçt tənzimləmələri'],
  epostaAdresiniz: ['E-posta Adresiniz:', 'Your email address:', 'E-poçt ünvanınız:'],
  degistir: ['Değiştir', 'Change', 'Dəyiş'],
  epostaOnayli: [
    'Tebrikler! E-posta adresinizi onayladınız.',
    'Congratulations! You have confirmed your email address.',
    'Təbriklər! E-poçt ünvanınızı təsdiqlədiniz.',
  ],
  epostaOnaysiz: [
    'E-postanızı henüz onaylamadınız. Lütfen size gönderdiğimiz kodu aşağıya giriniz.',
    "You haven't confirmed your email address yet. Please enter the code that we sent you.",
    'E-poçtunuzu hələ təsdiqləməmisiniz. Zəhmət olmasa, sizə göndərdiyimiz kodu daxil edin.',
  ],
  onayTekrarGonder: [
    'ONAY E-POSTASINI TEKRAR GÖNDER',
    'SEND THE EMAIL AGAIN',
    'TƏSDİQ E-POÇTUNU YENİDƏN GÖNDƏR',
  ],
  onayla: ['ONAYLA', 'CONFIRM', 'TƏSDİQLƏ'],
  epostaTekrarGonderildi: [
    'E-posta tekrar gönderildi.',
    'The email has been sent again.',
    'E-poçt yenidən göndərildi.',
  ],
  lutfenKoduYazin: ['Lütfen kodu yazın.', 'Please enter the code.', 'Zəhmət olmasa, kodu yazın.'],
  lutfenBekleyiniz: ['Lütfen bekleyiniz.', 'Please wait.', 'Zəhmət olmasa, gözləyin.'],
  epostaOnaylandi: [
    'E-postanız başarıyla onaylandı...',
    'Your email address has been confirmed.',
    'E-poçtunuz uğurla təsdiqləndi...',
  ],
  nedenKapatiyorsunuz: [
    'Hesabınızı neden kapatıyorsunuz?',
    'Why are you closing your account?',
    'Hesabınızı niyə bağlayırsınız?',
  ],
  nedenKapatiyorsunuzBilgi: [
    'Lütfen hesabınızı neden kapatmak istediğinizi kısaca birkaç cümle ile de olsa bize anlatın.',
    'Please tell us in a few sentences why you want to close your account.',
    'Zəhmət olmasa, hesabınızı niyə bağlamaq istədiyinizi bir neçə cümlə ilə bizə yazın.',
  ],
  hesabimiKapat: ['HESABIMI KAPAT', 'CLOSE MY ACCOUNT', 'HESABIMI BAĞLA'],

  // forms
  etiketKitap: ['kitap', 'book', 'kitab'],
  yil: ['Yıl', 'Year', 'İl'],
  saat: ['Saat', 'Hour', 'Saat'],
  dakika: ['Dakika', 'Minute', 'Dəqiqə'],
  gizlilik: ['Gizlilik', 'Privacy', 'Gizlilik'],
  gizlilikSorusu: ['Kimler görebilsin?', 'Who can see it?', 'Kimlər görə bilsin?'],
  gizlilikHerkes: ['Herkese Açık', 'Everyone', 'Hamıya açıq'],
  gizlilikKayitlilar: ['Sadece Kayıtlı Okurlar', 'Members only', 'Yalnız qeydiyyatlı oxucular'],
  gizlilikTakipEttiklerim: [
    'Sadece Takip Ettiklerim',
    'Only readers I follow',
    'Yalnız izlədiklərim',
  ],
  gizlilikKarsilikli: [
    'Sadece Karşılıklı Takipleştiklerim',
    'Only readers who follow me back',
    'Yalnız qarşılıqlı izlədiklərim',
  ],
  gizlilikBen: ['Sadece Ben', 'Only me', 'Yalnız mən'],

  sonAramalariTemizle: [
    'Bütün son arama kayıtlarını silmek istediğinize emin misiniz?',
    'Are you sure that you want to delete all recent searches?',
    'Bütün son axtarışları silmək istədiyinizə əminsiniz?',
  ],
  barkodTara: ['Barkod tara', 'Scan a barcode', 'Barkod oxut'],
  kameraIzniYok: [
    'Kameraya erişim izni verilmediği için devam edilemiyor.',
    'Without access to the camera this cannot go on.',
    'Kameraya giriş icazəsi verilmədiyi üçün davam etmək mümkün deyil.',
  ],
  fotografIzniYok: [
    'Fotoğraflarınıza erişim izni verilmediği için devam edilemiyor.',
    'Without access to your photos this cannot go on.',
    'Fotoşəkillərinizə giriş icazəsi verilmədiyi üçün davam etmək mümkün deyil.',
  ],

  // lists
  populerIlgiGorenler: ['İlgi Görenler', 'Popular', 'Maraq Görənlər'],
  kayitBulunamadi: ['Kayıt bulunamadı.', 'Nothing was found.', 'Heç nə tapılmadı.'],

  // media
  gonderiResmi: ['Gönderi Resmi', 'Photo of the post', 'Paylaşımın şəkli'],
  fotograflarAcik: [
    'Gönderilerde fotoğraflar açık olsun',
    'Show photos in posts',
    'Paylaşımlarda şəkillər açıq olsun',
  ],
  fotograflarAcikBilgi: [
    "Bu ayarı kapatırsanız, fotoğraflı gönderilerde fotoğrafların küçük sürümleri gösterilmez. Fotoğrafları görmek için 'Fotoğrafları göster' düğmesine tıklamanız gerekecek.",
    "If you turn this off, posts don't show their photos until you press 'Show photo'.",
    "Bu ayarı bağlasanız, paylaşımlardakı şəkillər göstərilmir. Onları görmək üçün 'Şəkli göstər' düyməsinə toxunmalı olacaqsınız.",
  ],
  sesiAc: ['Sesi aç', 'Turn sound on', 'Səsi aç'],
  sesiKapat: ['Sesi kapat', 'Turn sound off', 'Səsi bağla'],

  // nav
  istekSayisi: [
    (sayi) => `${sayi} istek`,
    (sayi) => `${sayi} ${Number(sayi) === 1 ? 'request' : 'requests'}`,
    (sayi) => `${sayi} istək`,
  ],
  gonderiSayisi: [
    (sayi) => `${sayi} gönderi`,
    (sayi) => `${sayi} ${Number(sayi) === 1 ? 'post' : 'posts'}`,
    (sayi) => `${sayi} paylaşım`,
  ],

  menu: ['Menü', 'Menu', 'Menyu'],

  // ui
  ac: ['Aç', 'Open', 'Aç'],
  devamEt: ['Devam et', 'Continue', 'Davam Et'],
  menuyuKapatir: ['Menüyü kapatır', 'Closes the menu', 'Menyunu bağlayır'],
  okunmamis: [
    (sayi) => `${sayi} okunmamış`,
    (sayi) => `${sayi} unread`,
    (sayi) => `${sayi} oxunmamış`,
  ],
} satisfies Record<string, Uc<string> | Uc<(...degerler: Deger[]) => string>>;
