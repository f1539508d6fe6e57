/*
 * Fills the list of posts with samples that show the kinds and marks a reader may meet.
 * `baslangic` stores one post for each entry of `ornekler`, finding its writer, book and topic by
 * name, so these must be loaded before it runs. Fields that depend on the asker's language or on
 * other posts aren't stored: each post gets an `ek` that calls `ekAlanlar` anew for every request.
 * `gonderiKaydi` then lays the result over the record that it has built.
 */
import { kitaplar } from '../books/kitaplar';
import type { Dil } from '../books/ornekKitaplar';
import { konular } from '../feed/konular';
import { dilde, type Istek } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul, okurlar } from '../readers/okurlar';
import { seoAdi } from '../seoAdi';
import { gonderiAyarla } from './gonderiAyarlari';
import { gonderiKaydi, gonderiKitabi } from './gonderiKaydi';
import { gonderiBul, gonderiEkle, gonderiler, type OrnekGonderi } from './gonderiler';
import { metinKaydi } from './metinKaydi';
import { tanidiklar } from './tanidiklar';

/**
 * In the order of the last three parameters of `dilde`, so that it can be spread into the call.
 */
type Uc = [tr: string, en: string, az: string];
type Ornek = {
  /**
   * Names the writer. If no reader has this name, the post goes to the reader with id 1.
   */
  kadi: string;
  turu: string;
  yazi?: string;
  /**
   * The exact title. One that no book has raises no error: the post is stored without a book.
   */
  kitap?: string;
  puan?: number;
  /** The page that the reader has reached. */
  okunan?: number;
  /**
   * Becomes `baslikItem`, with an id of twice the post's: post 3003 has heading 6006.
   */
  baslik?: string;
  /**
   * Only the number is given; `baslangic` makes the paths from the post's id.
   */
  resimSayisi?: number;
  /** Quotes the newest post of this kind and language, or says why it can't. */
  alintilanan?: { turu: string; dil: Dil } | { mesaj: Uc };
  /**
   * There is no entry for English, because translated samples are taken to be written in it.
   */
  ceviri?: Record<'tr' | 'az', string>;
  /** What its writer has set, and can set anew. */
  ayarlar?: Parameters<typeof gonderiAyarla>[1];
  /**
   * Merged last in `ekAlanlar`, so it can replace any field made there. An `alt` given here
   * replaces the whole body, not just the parts it names.
   */
  ek?: (istek: Istek, id: number) => object;
};

/**
 * Gives `undefined` for a name that no reader has, so callers must allow for that.
 */
const okuru = (istek: Istek, aranan: string) => {
  const okur = okurlar().find(({ kadi }) => kadi === aranan);
  return okur && okurKaydi(istek, okur);
};
/**
 * Takes just the request, so a sample can use it directly as its `ek`.
 */
const surpriz = (istek: Istek) => ({
  uyari: {
    baslik: dilde(istek, 'Sürprizbozan içerebilir', 'May contain spoilers', 'Sonu yazıla bilər'),
    bilgi: dilde(
      istek,
      'Yazan okur, bu gönderinin kitabın sonunu anlattığını belirtti.',
      'The writer says that this post tells how the book ends.',
      'Yazan oxucu bu paylaşımın kitabın sonunu danışdığını bildirib.',
    ),
    dugme: dilde(istek, 'Göster', 'Show', 'Göstər'),
  },
});

/** One post of each kind and mark that readers may meet, newest first. */
const ornekler: Ornek[] = [
  {
    kadi: 'mehmet',
    turu: 'okumalar',
    kitap: 'Kürk Mantolu Madonna',
    okunan: 64,
    ek: (istek) => ({
      tanidikTakipciler: { sayi: 14, liste: tanidiklar(istek, 'emily', 'deniz', 'elif_su') },
    }),
  },
  {
    kadi: 'elif_su',
    turu: 'gonderi_alintilamalar',
    yazi: 'Bunu okuyunca kitabı raftan indirdim. Aynı cümlenin altını on yıl önce ben de çizmişim, yanına bir de ünlem koymuşum.',
    alintilanan: { turu: 'sozler', dil: 'tr' },
  },
  {
    kadi: 'emily',
    turu: 'yorumlar',
    kitap: 'Persuasion',
    puan: 9,
    okunan: 249,
    baslik: 'The letter',
    yazi: 'Everyone talks about the letter, and everyone is right. But read the pages before it again: she has been listening the whole time, and so has he. I closed the book, opened it, and went straight back to the concert in Bath.',
    ek: (istek) => ({
      begenenTanidiklar: tanidiklar(istek, 'mehmet', 'thomas'),
      ustYaziTuru: 'paylas',
      ustYazi: dilde(istek, 'tekrar paylaştı', 'reposted', 'yenidən paylaşdı'),
      ustYaziUye: okuru(istek, 'thomas'),
    }),
  },
  {
    kadi: 'zeynep_okur',
    turu: 'duvar',
    yazi: 'Aşk-ı Memnu’nun son otuz sayfasını metroda okudum ve üç durak kaçırdım. Bihter’in odaya girdiği anı kimse bana böyle anlatmamıştı; dizisini izlemek yetmiyormuş.',
    ek: surpriz,
  },
  {
    kadi: 'nigar',
    turu: 'sozler',
    kitap: 'Leyli və Məcnun',
    baslik: 'Söz',
    yazi: 'Sözün də su kimi lətafəti var,\nHər sözü az demək daha xoş olar.',
    ek: () => ({ govde: [{ baslik: 'Nizami gecəsi', islemid: 3 }] }),
  },
  {
    kadi: 'can.aksoy',
    turu: 'duvar',
    resimSayisi: 9,
    yazi: 'Taşınırken kitapları renge göre dizme hatasına düştüm. Şimdi hiçbir şeyi bulamıyorum ama fotoğrafı güzel oldu.',
  },
  {
    kadi: 'defne',
    turu: 'okumalar',
    kitap: 'Eylül',
    okunan: 304,
    ek: (istek) => ({
      govde: [{ puan: 8, max: 10, isPuan: 1 }],
      govdeSayfa: [
        { baslik: dilde(istek, 'İncelemesi', 'The review', 'Rəyi'), islemid: 6 },
        { baslik: dilde(istek, 'Ne okusam?', 'What to read next?', 'Nə oxuyum?'), neOkusam: 1 },
      ],
    }),
  },
  {
    kadi: 'thomas',
    turu: 'duvar',
    yazi: 'My grandfather read one page aloud every evening and stopped, whatever happened on it. We learned patience from Great Expectations, which he would have found funny.',
    ceviri: {
      tr: 'Dedem her akşam bir sayfa okur ve ne olursa olsun orada dururdu. Sabretmeyi “Büyük Umutlar”dan öğrendik; bunu duysa gülerdi.',
      az: 'Babam hər axşam bir səhifə oxuyur və nə olursa-olsun orada dayanırdı. Səbri “Böyük ümidlər”dən öyrəndik; bunu eşitsəydi, gülərdi.',
    },
  },
  {
    kadi: 'lucy',
    turu: 'duvar',
    yazi: 'Our reading room opens its doors on Saturday: forty chairs, two cats and no phones.',
    resimSayisi: 1,
    ek: (istek) => ({
      kaynak: { kaynak: 'reklamlar', kaynakId: 71 },
      reklamButon: { tur: 'dahaFazlaBilgi', link: `${istek.adres}/hakkinda` },
    }),
  },
  {
    kadi: 'sude',
    turu: 'gonderi_alintilamalar',
    yazi: 'Keşke silmeseydin, tam cevap yazıyordum.',
    alintilanan: {
      mesaj: [
        'Bu gönderi yazan okur tarafından silindi.',
        'The writer has deleted this post.',
        'Bu paylaşımı yazan oxucu silib.',
      ],
    },
  },
  {
    kadi: 'kerem',
    turu: 'okuma_hedefleri',
    yazi: 'Geçen yıl 31 kitapta kaldım. Bu yıl ayda üç kitap, araya bir de şiir.',
    // This `alt` takes the place of the wall form that `gonderiGovdesi` makes for this kind, so
    // the text has to be given again, here under `metin`. The year is worked out for each request
    // and doesn't age with the sample.
    ek: (istek, id) => ({
      alt: {
        okuma_hedefleri: {
          id,
          sene: new Date().getFullYear(),
          hedef: 36,
          okudu: 14,
          sayfa: 4120,
          incelemeSayisi: 6,
          alintiSayisi: 41,
          uye: { id: okuru(istek, 'kerem')?.id },
          ...metinAlanlari(istek, id, 'metin'),
        },
      },
    }),
  },
  {
    kadi: 'aysel',
    turu: 'gonderi_alintilamalar',
    yazi: 'Bu şəkli görən kimi çayımı götürüb pəncərənin qabağına keçdim.',
    alintilanan: { turu: 'duvar', dil: 'az' },
  },
  {
    kadi: 'ayse',
    turu: 'duvar',
    yazi: 'Kitap kulübü için not: perşembe günü son iki bölümü konuşuyoruz. Kurabiyeler benden.',
    ayarlar: { isKonuyaOzgu: 1, isArsiv: 1 },
  },
  {
    kadi: 'burak',
    turu: 'okumalar',
    kitap: 'Köroğlu Destanı',
    okunan: 0,
    // `ekAlanlar` has already put the book into `alt`, but this `alt` replaces that one, so the
    // book is repeated with `silinme` added.
    ek: (istek) => {
      const kitap = kitaplar().find(({ adi }) => adi === 'Köroğlu Destanı');
      return { alt: { kitaplar: { ...(kitap && gonderiKitabi(istek, kitap)), silinme: 1 } } };
    },
  },
  {
    kadi: 'grace',
    turu: 'sozler',
    kitap: 'Middlemarch',
    baslik: 'Kindness',
    yazi: 'If we had a keen vision and feeling of all ordinary human life, it would be like hearing the grass grow and the squirrel’s heart beat, and we should die of that roar which lies on the other side of silence.',
    ek: (istek) => ({ begenenTanidiklar: tanidiklar(istek, 'emily') }),
  },
  {
    kadi: 'tolga',
    turu: 'duvar',
    yazi: 'Kütüphanedeki ortak masada herkes aynı anda sayfa çevirdi. Küçük ama çok güzel bir ses.',
    ek: (istek) => ({
      uyarilar: [
        dilde(
          istek,
          'Bu gönderi yeni yorumlara bir süreliğine kapatıldı.',
          'This post is closed to new comments for a while.',
          'Bu paylaşım bir müddət yeni şərhlərə bağlanıb.',
        ),
      ],
    }),
  },
  {
    kadi: 'orxan',
    turu: 'yorumlar',
    kitap: 'Danabaş kəndinin əhvalatları',
    puan: 7,
    yazi: 'Güldüm, sonra nəyə güldüyümü başa düşüb susdum. Eşşək itən kimi hekayə başlayır, amma itən təkcə eşşək deyil.',
  },
];

/** The short and the full form of a post's own text, under the names that its kind gives them. */
function metinAlanlari(istek: Istek, id: number, ad: string, ceviri?: Ornek['ceviri']) {
  // The text comes from the stored post and not from the sample, so a change to the stored text
  // shows here. If the post is gone, the text is empty.
  const yazi = gonderiBul(id)?.yazi ?? '';
  // Any language but "az" and "en", or none, counts as Turkish.
  const hl = istek.alanlar.hl === 'az' ? 'az' : istek.alanlar.hl === 'en' ? 'en' : 'tr';
  const anahtar = `gonderi-${id}`;
  const [kisa, uzun] = metinKaydi(istek, yazi, anahtar);
  // Who reads in English gets the original, without `dilBilgisi`. Returning here also leaves "tr"
  // and "az" as the only values of `hl`, the two keys that `ceviri` has.
  if (!ceviri || hl === 'en') return { [`${ad}Parse`]: kisa, [`${ad}UzunParse`]: uzun };
  // The translation carries the full original along in `orjParse`, in the short form too, so the
  // app has both texts at hand.
  const dilBilgisi = { isCeviri: 1, kaynakDil: 'en', orjParse: uzun };
  const [kisaCeviri, uzunCeviri] = metinKaydi(istek, ceviri[hl], anahtar);
  return {
    [`${ad}Parse`]: { ...kisaCeviri, dilBilgisi },
    [`${ad}UzunParse`]: { ...uzunCeviri, dilBilgisi },
  };
}

/**
 * The writer's own words are always there. Beside them stands a notice, the quoted post or, when
 * no post fits, nothing.
 */
function alintiAlani(istek: Istek, id: number, alintilanan: NonNullable<Ornek['alintilanan']>) {
  const yorum = metinAlanlari(istek, id, 'yorum');
  if ('mesaj' in alintilanan) return { ...yorum, gonderiMesaj: dilde(istek, ...alintilanan.mesaj) };
  // Only posts with ids below the samples can be quoted. `gonderiKaydi` runs the `ek` of the post
  // found here, so a quoting sample that found itself would go round without end. A wall post must
  // also have pictures.
  const uygunMu = ({ turu, uyeId, ...gonderi }: OrnekGonderi) =>
    gonderi.id < ILK_ID &&
    turu === alintilanan.turu &&
    okurBul(uyeId)?.dil === alintilanan.dil &&
    (turu !== 'duvar' || gonderi.resimler.length > 0);
  const bulunan = gonderiler().find(uygunMu);
  return { ...yorum, ...(bulunan && { gonderi: gonderiKaydi(istek, bulunan) }) };
}

/**
 * The spreads overwrite one another and don't merge, so of several `alt` values the last one
 * stands. It also replaces the body from `gonderiGovdesi`: a sample with `ceviri` therefore loses
 * the `resimler` of that body.
 */
function ekAlanlar(istek: Istek, id: number, ornek: Ornek) {
  const { turu, kitap: kitapAdi, okunan, baslik, alintilanan, ceviri } = ornek;
  const kitap = kitaplar().find(({ adi }) => adi === kitapAdi);
  // `okunan` is compared with `undefined` because 0 is a real value: a book just begun shows page
  // 0 of its total.
  return {
    ...(baslik && { baslikItem: { id: id * 2, adi: baslik, seo_adi: seoAdi(baslik) } }),
    ...(kitap &&
      okunan !== undefined && { sayfa: { sayfa: okunan, toplamSayfa: kitap.sayfaSayisi } }),
    ...(turu === 'okumalar' && kitap && { alt: { kitaplar: gonderiKitabi(istek, kitap) } }),
    ...(alintilanan && {
      alt: { gonderi_alintilamalar: alintiAlani(istek, id, alintilanan) },
    }),
    ...(ceviri && { alt: { duvar: metinAlanlari(istek, id, 'durum', ceviri) } }),
    ...ornek.ek?.(istek, id),
  };
}

/**
 * The id of the first sample; the third gets 3003. It stands below the function that reads it,
 * which works because `uygunMu` runs only on a request, when the module has long been loaded.
 */
const ILK_ID = 3001;

export const baslangic = () => {
  // Post times are in seconds, while `Date.now()` gives milliseconds.
  const simdi = Math.floor(Date.now() / 1000);
  ornekler.forEach((ornek, sira) => {
    // The id follows from the place in `ornekler`, so an entry put in the middle shifts the ids of
    // all those after it, and with them their picture paths.
    const id = ILK_ID + sira;
    const yazan = okurlar().find(({ kadi }) => kadi === ornek.kadi);
    // The first topic in the writer's language; it is used for every third sample only.
    const konu = konular().find(({ dil }) => dil === yazan?.dil);
    // The samples lie 25 minutes apart, the first of them 4 minutes old, which keeps their order
    // newest first. The fourth, with `sira` 3, has a topic, is 240 + 4500 = 4740 seconds old and
    // has 3 + 159 = 162 likes. The remainder keeps the likes between 3 and 192: for `sira` 4, 212
    // becomes 22 and gives 25.
    gonderiEkle({
      id,
      turu: ornek.turu,
      uyeId: yazan?.id ?? 1,
      yazi: ornek.yazi ?? '',
      kitapId: kitaplar().find(({ adi }) => adi === ornek.kitap)?.id,
      puan: ornek.puan,
      konuId: sira % 3 === 0 ? konu?.id : undefined,
      tarihsaat: simdi - 240 - sira * 1500,
      begeniSayisi: 3 + ((sira * 53) % 190),
      resimler: Array.from(
        { length: ornek.resimSayisi ?? 0 },
        (_, no) => `/resimler/gonderiler/${id * 10 + no}.svg`,
      ),
      // Keeps the id and the sample for later; nothing is built until a request asks for the post.
      ek: (istek) => ekAlanlar(istek, id, ornek),
    });
    // Settings are kept apart from the post under its id, where the menu's handlers change them
    // too.
    if (ornek.ayarlar) gonderiAyarla(id, ornek.ayarlar);
  });
};
