import { bolumMetinleri } from '../bolumMetinleri';
import type { Deger, Tablo } from '../Tablo';
import type tr from '../tr/seo';

const aciklama = (ad: string) =>
  `${ad} üçün fərqli filtr seçimləri ilə hamısını Lirevo-da tapa bilərsiniz.`;
const sadeAciklama = (ad: string) => `${ad} siyahısına baxa bilərsiniz.`;
const sayfa = (title: string) => ({ title, aciklama: aciklama(title) });
const sadeSayfa = (title: string) => ({ title, aciklama: sadeAciklama(title) });

const kitapSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'Ən çox sitat əlavə edilən',
  'en-cok-incelenenler': 'Ən çox rəy yazılan',
  'en-cok-okunacaklar': 'Ən çox oxunacaq',
  'en-cok-yarim-birakilanlar': 'Ən çox yarımçıq qoyulan',
  'en-iyiler': 'Ən yaxşı',
  'genel-bakis': 'Ümumi baxış',
  'ilgi-gorenler': 'Maraq görən',
  'one-cikanlar': 'Önə çıxan',
  'yeni-ve-populer': 'Yeni və populyar',
  yukselenler: 'Yüksələn',
  'yeni-cikanlar': 'Yeni çıxan',
  'en-cok-okunanlar': 'Ən çox oxunan',
  'en-begenilenler': 'Ən bəyənilən',
  'en-populerler': 'Ən populyar',
};

const yazarSiralamalari = {
  '2024': '2024',
  'en-cok-alinti-eklenenler': 'Ən çox sitat əlavə edilən',
  'en-cok-incelenenler': 'Ən çox rəy yazılan',
  'en-iyiler': 'Ən yaxşı',
  'genel-bakis': 'Ümumi baxış',
  'ilgi-gorenler': 'Maraq görən',
  'one-cikanlar': 'Önə çıxan',
  'yeni-ve-populer': 'Yeni və populyar',
  yukselenler: 'Yüksələn',
  'en-cok-okunanlar': 'Ən çox oxunan',
  'en-populerler': 'Ən populyar',
  'en-begenilenler': 'Ən çox bəyənilən',
  'en-cok-kitabi-olanlar': 'Ən çox kitabı olan',
};

const tablo: Tablo<typeof tr> = {
  kod: 'az',
  locale: 'az_AZ',
  kitapAciklama: (
    kitap: Deger,
    yazar: Deger,
    okunma: Deger,
    begeni: Deger,
    inceleme: Deger,
    alinti: Deger,
  ) =>
    `${okunma} oxunma, ${begeni} bəyənmə, ${inceleme} rəy, ${alinti} sitat - ${`${yazar} adlı müəllifin ${kitap} kitabını, rəylərini və sitatlarını görün.`}`,
  yazarProfilAciklama: (ad: Deger, okunma: Deger, begeni: Deger, kitap: Deger) =>
    `${ad} - ${okunma} oxuma, ${begeni} bəyənmə, ${kitap} kitab`,
  konuProfilAciklama: (konu: Deger) =>
    `${konu} mövzusu ilə bağlı paylaşımlara və başlıqlara baxın.`,
  gonderiTitle: { tr: 'Gönderi', en: 'Post' },
  siralamalar: {
    gonderiler: {
      'size-ozel': 'Sizin üçün',
      yukselenler: 'Yüksələn',
      'en-begenilenler': 'Ən bəyənilən',
      'en-eskiler': 'Ən köhnə',
      'en-yeniler': 'Ən yeni',
      'ilgi-gorenler': 'Maraq görən',
      alintiSayfaSayisi: 'Səhifə sayına görə',
      incelemeDusukPuan: 'Aşağı ballı',
      incelemeYuksekPuan: 'Yüksək ballı',
      'one-cikanlar': 'Önə çıxan',
      'sadece-takip-ettiklerim': 'Yalnız izlədiklərim',
      benimkiler: 'Mənim',
    },
    okurlar: {
      populerler: 'Populyar',
      'en-cok-alinti-ekleyenler': 'Ən çox sitat əlavə edən',
      'en-cok-kitap-inceleyenler': 'Ən çox kitab rəyi yazan',
      'en-cok-okuyanlar': 'Ən çox oxuyan',
      yukselenler: 'Yüksələn',
    },
    kitaplar: kitapSiralamalari,
    hikayeler: kitapSiralamalari,
    yazarlar: yazarSiralamalari,
    cevirmenler: yazarSiralamalari,
    dergiler: yazarSiralamalari,
    konular: { yukselenler: 'Yüksələn' },
  },
  kitapSeo: {
    fiyatVarsayilan: (kitap: Deger) => sayfa(`${kitap} Qiyməti`),
    fiyatMagaza: (kitap: Deger, magaza: Deger) => sayfa(`${kitap} ${magaza} Qiyməti`),
    benzerKitaplar: (kitap: Deger) => sayfa(`${kitap} Bənzəri kitablar`),
    digerBaskilar: (kitap: Deger) => sayfa(`${kitap} Nəşrləri`),
    okurlar: {
      okuyanlar: (kitap: Deger) => sayfa(`${kitap} Kitabını oxuyanlar`),
      'su-anda-okuyanlar': (kitap: Deger) => sayfa(`${kitap} Kitabını hazırda oxuyanlar`),
      'yarim-birakanlar': (kitap: Deger) => sayfa(`${kitap} Kitabını yarımçıq qoyanlar`),
      begenenler: (kitap: Deger) => sayfa(`${kitap} Kitabını bəyənənlər`),
      okuyacaklar: (kitap: Deger) => sayfa(`${kitap} Kitabını oxuyacaqlar`),
    },
  },
  seoMetinleri: {
    alintilar: bolumMetinleri({
      sayfa,
      ad: 'Sözlər və sitatlar',
      iyelikli: 'Sözləri və sitatları',
    }),
    videolar: bolumMetinleri({ sayfa, ad: 'Videolar', iyelikli: 'Videoları' }),
    incelemeler: bolumMetinleri({
      sayfa,
      ad: 'Rəylər və şərhlər',
      iyelikli: 'Rəyləri və şərhləri',
    }),
    iletiler: bolumMetinleri({ sayfa, ad: 'Yazılar', iyelikli: 'Yazıları' }),
    gonderiler: bolumMetinleri({ sayfa, ad: 'Paylaşımlar', iyelikli: 'Paylaşımları' }),
    kitaplar: bolumMetinleri({
      sayfa,
      ad: 'Kitablar',
      iyelikli: 'Kitabları',
      siraliSayfa: sadeSayfa,
    }),
    yazarlar: bolumMetinleri({ sayfa, ad: 'Müəlliflər', iyelikli: 'Müəllifləri' }),
    cevirmenler: bolumMetinleri({ sayfa, ad: 'Tərcüməçilər', iyelikli: 'Tərcüməçiləri' }),
    dergiler: bolumMetinleri({ sayfa, ad: 'Jurnallar', iyelikli: 'Jurnalları' }),
    hikayeler: bolumMetinleri({
      sayfa,
      ad: 'Hekayələr',
      iyelikli: 'Hekayələri',
      siraliSayfa: sadeSayfa,
    }),
    konular: bolumMetinleri({ sayfa, ad: 'Mövzular', iyelikli: 'Mövzuları' }),
    okurlar: {
      default: (konu: Deger) => sayfa(`${konu} Oxucuları`),
      withSort: (etiket: Deger, konu: Deger, _cumle: Deger) =>
        konu ? sayfa(`${etiket} ${konu} Oxucuları`) : sadeSayfa(`${etiket} Oxucuları`),
    },
    basliklar: { withSubject: (konu: Deger) => sadeSayfa(`${konu} Başlıqları`) },
  },
};

export default tablo;
