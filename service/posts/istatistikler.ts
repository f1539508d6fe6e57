/*
 * Turns views, likes and recorded actions into the numbers a writer sees about one post, or about
 * all posts of a member together. The view count from `gonderiKaydi` is the base: each counter
 * derives a starting value from it through `ilk`, and `analizSayisi` adds its own count for that
 * post and key. `istatistikler` sums this over the posts it is given and words the titles for the
 * request. The first route settles whose posts may be read before it counts; the debug route shows
 * how likes and views of one post make a score.
 */
import { gonderininReklamlari } from '../ads/reklamlar';
import { bulunamadi, dilde, girisli, type Istek, type Yollar } from '../istek';
import { analizSayisi } from './gonderiAnalizi';
import { gonderiKaydi } from './gonderiKaydi';
import { gonderiBul, gonderiler, type OrnekGonderi } from './gonderiler';

/**
 * The order must match the language arguments of `dilde`, because these tuples are spread straight
 * into it.
 */
type Uc = [tr: string, en: string, az: string];
type Sayac = {
  /**
   * Also the key handed to `analizSayisi`, so renaming it changes which recorded count is added.
   */
  seo: string;
  baslik: Uc;
  bilgi: Uc;
  /** What one of them weighs. */
  carpan: number;
  /** How often it happened before anybody pressed anything here. */
  ilk: (gosterim: number, id: number) => number;
};

/**
 * The id raises the divisor by 0 to 4, so that posts with equal views can still differ. With
 * `oran(9)`, 1000 views and id 7, the divisor is 9 + 2 and the result 90.
 */
const oran = (kacta: number) => (gosterim: number, id: number) =>
  Math.floor(gosterim / (kacta + (id % 5)));

/** The first four are shown large. */
const sayaclar: Sayac[] = [
  {
    seo: 'gosterim',
    baslik: ['Gösterim', 'Views', 'Baxış'],
    bilgi: [
      'Gönderinizin okurların ekranında kaç kez göründüğü.',
      'How often your post appeared on a reader’s screen.',
      'Paylaşımınızın oxucuların ekranında neçə dəfə göründüyü.',
    ],
    carpan: 1,
    ilk: (gosterim) => gosterim,
  },
  {
    seo: 'farkliOkur',
    baslik: ['Farklı okur', 'Readers', 'Fərqli oxucu'],
    bilgi: [
      'Gönderinizi gören farklı okurların sayısı.',
      'How many different readers saw your post.',
      'Paylaşımınızı görən fərqli oxucuların sayı.',
    ],
    carpan: 2,
    ilk: oran(2),
  },
  {
    seo: 'etkilesim',
    baslik: ['Etkileşim', 'Interactions', 'Qarşılıqlı təsir'],
    bilgi: [
      'Okurların gönderinizle yaptığı her şey: beğeni, yorum, paylaşım, profil ziyareti…',
      'All that readers did with your post: likes, comments, reposts, visits to your profile…',
      'Oxucuların paylaşımınızla etdiyi hər şey: bəyənmə, şərh, paylaşım, profil ziyarəti…',
    ],
    carpan: 4,
    ilk: oran(9),
  },
  {
    seo: 'begen',
    baslik: ['Beğeni', 'Likes', 'Bəyənmə'],
    bilgi: ['Gönderinizi beğenenler.', 'Who liked your post.', 'Paylaşımınızı bəyənənlər.'],
    carpan: 5,
    ilk: oran(21),
  },
  {
    seo: 'gonderiDetay',
    baslik: ['Gönderi sayfası', 'Post opened', 'Paylaşım səhifəsi'],
    bilgi: [
      'Gönderinizin sayfası kaç kez açıldı.',
      'How often the page of your post was opened.',
      'Paylaşımınızın səhifəsi neçə dəfə açılıb.',
    ],
    carpan: 3,
    ilk: oran(16),
  },
  {
    seo: 'profilZiyaret',
    baslik: ['Profil ziyareti', 'Profile visits', 'Profil ziyarəti'],
    bilgi: [
      'Bu gönderiden profilinize gelenler.',
      'Readers who came to your profile from this post.',
      'Bu paylaşımdan profilinizə gələnlər.',
    ],
    carpan: 4,
    ilk: oran(34),
  },
  {
    seo: 'metinDahaFazla',
    baslik: ['“Daha fazla”ya basanlar', 'Read more', '“Daha çox”a basanlar'],
    bilgi: [
      'Metnin devamını açanlar.',
      'Readers who opened the rest of the text.',
      'Mətnin davamını açanlar.',
    ],
    carpan: 2,
    ilk: oran(12),
  },
  {
    seo: 'paylas',
    baslik: ['Tekrar paylaşım', 'Reposts', 'Yenidən paylaşım'],
    bilgi: [
      'Gönderinizi kendi okurlarına gösterenler.',
      'Readers who showed your post to their own.',
      'Paylaşımınızı öz oxucularına göstərənlər.',
    ],
    carpan: 8,
    ilk: oran(160),
  },
  {
    seo: 'kaydet',
    baslik: ['Kaydetme', 'Saves', 'Yadda saxlama'],
    bilgi: ['Sonra okumak için kaydedenler.', 'Kept for later.', 'Sonra oxumaq üçün saxlayanlar.'],
    carpan: 6,
    ilk: oran(90),
  },
  {
    seo: 'yorumYap',
    baslik: ['Yorum', 'Comments', 'Şərh'],
    bilgi: ['Gönderinize yazılanlar.', 'What was written below it.', 'Paylaşımınıza yazılanlar.'],
    carpan: 7,
    ilk: oran(120),
  },
  {
    // A key that the app has no picture for.
    seo: 'kitapZiyaret',
    baslik: [
      'Gönderideki kitabın sayfasına gidenler',
      'Readers who went on to the book of this post',
      'Paylaşımdakı kitabın səhifəsinə keçənlər',
    ],
    bilgi: [
      'Bu gönderiden kitabın sayfasına gidenler.',
      'From this post to the page of its book.',
      'Bu paylaşımdan kitabın səhifəsinə keçənlər.',
    ],
    carpan: 3,
    ilk: oran(70),
  },
];

function istatistikler(istek: Istek, liste: OrnekGonderi[]) {
  // Looked up once per post, because `say` walks this list twice for each counter.
  const gosterimler = liste.map(
    (gonderi) => [gonderi.id, gonderiKaydi(istek, gonderi).gosterimSayisi] as const,
  );
  // Each post is rounded down before adding, so a member's total can be lower than the same ratio
  // of the summed views. Views skip `analizSayisi`, as their number comes from `gonderiKaydi`
  // alone. An empty list gives 0.
  const say = ({ seo, ilk }: Sayac) =>
    gosterimler.reduce(
      (toplam, [id, gosterim]) =>
        toplam + ilk(gosterim, id) + (seo === 'gosterim' ? 0 : analizSayisi(id, seo)),
      0,
    );
  const satirlar = sayaclar.map((sayac) => ({
    seo: sayac.seo,
    baslik: dilde(istek, ...sayac.baslik),
    bilgi: dilde(istek, ...sayac.bilgi),
    sayi: say(sayac),
  }));
  // The split goes by position, so moving a counter within `sayaclar` can change its group.
  // `carpan` leaves only through `butunSayilar`, which repeats all counters without their titles.
  return {
    buyukSeoGruplari: satirlar.slice(0, 4),
    seoGruplari: satirlar.slice(4),
    butunSayilar: sayaclar.map((sayac) => ({
      seo: sayac.seo,
      sayi: say(sayac),
      carpan: sayac.carpan,
    })),
  };
}

export const yollar: Yollar = {
  gonderiIstatistikleri: girisli((istek) => {
    const { uye, alanlar } = istek;
    // This one account may read the numbers of any member or post; everybody else gets only their
    // own.
    const yonetimMi = uye.kadi === 'mehmet';
    if (alanlar.turu === 'uyeler') {
      // A missing id becomes NaN, which equals no member's id, so an ordinary member then gets
      // `bulunamadi`.
      const uyeId = Number(alanlar.id);
      if (uyeId !== uye.id && !yonetimMi) return bulunamadi;
      return istatistikler(
        istek,
        gonderiler().filter((gonderi) => gonderi.uyeId === uyeId),
      );
    }
    const gonderi = gonderiBul(alanlar.id);
    // Somebody else's post gets the same answer as one that does not exist.
    if (!gonderi || (gonderi.uyeId !== uye.id && !yonetimMi)) return bulunamadi;
    return {
      ...istatistikler(istek, [gonderi]),
      reklamOlustur: 1,
      reklamlar: gonderininReklamlari(gonderi.id),
    };
  }),
  'v2/gonderiler/diger/puanDebug': (istek) => {
    const gonderi = gonderiBul(istek.alanlar.id);
    if (!gonderi) return bulunamadi;
    const { gosterimSayisi, begeniSayisi } = gonderiKaydi(istek, gonderi);
    // Likes per hundred views: 30 likes on 1200 views give 2.50. The lower bound of 1 keeps a post
    // without views from dividing by zero.
    const puan = (begeniSayisi * 100) / Math.max(1, gosterimSayisi);
    // Values made with `toFixed` are strings, while the two counts stay as they are. The last row
    // follows from the id alone: id 9 leaves 2, and 1 / 3 shows as 0.33.
    const sonuc = [
      { key: 'Puan5', value: puan.toFixed(2) },
      { key: 'Gösterim', value: gosterimSayisi },
      { key: 'Beğeni', value: begeniSayisi },
      { key: 'Tazelik', value: (1 / (1 + (gonderi.id % 7))).toFixed(2) },
    ];
    return { sonuc };
  },
};
