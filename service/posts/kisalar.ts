/*
 * Fills the post store with sample videos and serves all video posts as a list to swipe through.
 * `baslangic` stores the files first, then adds one post per entry through `gonderiEkle`, each
 * with an `ek` function that builds its video fields for a given request. The route reads the same
 * store, so it also lists videos added elsewhere. It puts the reader's language first, then moves
 * the requested video to the top.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dosyaSakla } from '../dosyalar';
import { konular } from '../feed/konular';
import { dilde, type Istek, sayfala, tamAdres, type Yollar } from '../istek';
import { okurBul, okurlar } from '../readers/okurlar';
import { seoAdi } from '../seoAdi';
import { dilindekilerOnce } from '../siralama';
import { gonderiKaydi } from './gonderiKaydi';
import { gonderiEkle, gonderiler } from './gonderiler';
import { metinKaydi } from './metinKaydi';
import { tanidiklar } from './tanidiklar';

type Ornek = {
  kadi: string;
  /**
   * The name without its extension; several entries may share one file.
   */
  dosya: string;
  baslik?: string;
  yazi: string;
  /**
   * Puts the post under the first topic in its writer's language.
   */
  konulu?: boolean;
  /**
   * Its fields are spread last, so they win over those that all sample videos get.
   */
  ek?: (istek: Istek) => object;
};

/**
 * The position of an entry sets its id, date, likes and poster. Append new ones at the end, since
 * inserting one shifts all that follow.
 */
const ornekler: Ornek[] = [
  {
    kadi: 'elif_su',
    dosya: 'yagmur',
    baslik: 'Yağmur, çay, bir bölüm daha',
    yazi: 'Pazar planım bu kadar. Üstteki kitap “Huzur”, alttakiler sıra bekliyor. Sesini açın, yağmur gerçek.',
    konulu: true,
    ek: (istek) => ({ begenenTanidiklar: tanidiklar(istek, 'mehmet', 'emily') }),
  },
  {
    kadi: 'thomas',
    dosya: 'tren',
    baslik: 'The 7:42 is my reading room',
    yazi: 'Forty minutes each way, five days a week. That is how I finished Middlemarch, and how I missed my stop twice.',
  },
  {
    kadi: 'can.aksoy',
    dosya: 'mum',
    baslik:
      'Elektrikler kesilince öğrendim ki insan bir mum ışığında da yüz sayfa okuyabiliyormuş, yeter ki kitap iyi olsun',
    yazi: 'Kitap: “Kuyucaklı Yusuf”. Mum: mutfak çekmecesinden.',
    konulu: true,
  },
  {
    kadi: 'nigar',
    dosya: 'bahce',
    baslik: 'Bağda oxumaq',
    yazi: 'Yarpaqlar tökülür, səhifələr çevrilir. Qoğalım çaldığım hamakda nənəmin kitabı.',
    ek: (istek) => ({
      ustYaziTuru: 'paylas',
      ustYazi: dilde(istek, 'Aysel tekrar paylaştı', 'Aysel reposted', 'Aysel yenidən paylaşdı'),
    }),
  },
  {
    kadi: 'lucy',
    dosya: 'bahce',
    baslik: 'The reading garden opens on Saturday',
    yazi: 'Six hammocks, one rule: bring a book, leave a book.',
    ek: (istek) => ({
      kaynak: { kaynak: 'reklamlar', kaynakId: 72 },
      reklamButon: { tur: 'dahaFazlaBilgi', link: `${istek.adres}/hakkinda` },
    }),
  },
  {
    kadi: 'zeynep_okur',
    dosya: 'tren',
    yazi: 'Ankara–İstanbul arası tam üç öykü. Sabahattin Ali için en doğru mesafe.',
    // The count is a fixed number, not the length of the list, which is asked for with three
    // names.
    ek: (istek) => ({
      tanidikTakipciler: { sayi: 14, liste: tanidiklar(istek, 'emily', 'deniz', 'elif_su') },
    }),
  },
  {
    kadi: 'grace',
    dosya: 'yagmur',
    baslik: 'Rain on the window, Brontë on the sill',
    yazi: 'Wuthering Heights should only be read in weather like this.',
    ek: () => ({ buton: { begeni: 0, paylas: 0, yorumDisable: 1 } }),
  },
  {
    kadi: 'orxan',
    dosya: 'mum',
    baslik: 'Gecə yarısı, son fəsil',
    yazi: 'Şam bitdi, kitab bitmədi.',
  },
];

/**
 * The eight entries take 9401 to 9408, above the 9300s that the folder samples use.
 */
const ILK_ID = 9401;
const klasor = join(__dirname, '../media/ornekVideolar');

export const baslangic = () => {
  const simdi = Math.floor(Date.now() / 1000);
  // Eight posts share four files, so each file is read and stored only once. A missing file throws
  // here, before any of the posts is added.
  const yollari = new Map(
    [...new Set(ornekler.map(({ dosya }) => dosya))].map((ad) => {
      const icerik = readFileSync(join(klasor, `${ad}.mp4`));
      return [ad, dosyaSakla(new File([icerik], `${ad}.mp4`, { type: 'video/mp4' })).yol];
    }),
  );
  // Each entry is nine hours older than the one before: the first is 11 hours old, the eighth 11 +
  // 7 * 9 = 74.
  ornekler.forEach(({ kadi, dosya, baslik, yazi, konulu, ek }, sira) => {
    const id = ILK_ID + sira;
    const yazan = okurlar().find((okur) => okur.kadi === kadi);
    gonderiEkle({
      id,
      turu: 'videolar',
      uyeId: yazan?.id ?? 1,
      yazi,
      konuId: konulu ? konular().find(({ dil }) => dil === yazan?.dil)?.id : undefined,
      tarihsaat: simdi - 3600 * (11 + sira * 9),
      begeniSayisi: 31 + ((sira * 467) % 5900),
      // Waits for a request, because full addresses and parsed texts depend on it.
      ek: (istek) => {
        const [kisa, uzun] = metinKaydi(istek, yazi, `gonderi-${id}`);
        const video = {
          video: tamAdres(istek, yollari.get(dosya) ?? ''),
          poster: tamAdres(istek, `/resimler/fotograflar/${110 + sira}.svg`),
          genislik: 540,
          yukseklik: 960,
        };
        // Without a title, `baslikItem` is left out altogether, as spreading undefined adds
        // nothing.
        return {
          ...(baslik && { baslikItem: { id, adi: baslik, seo_adi: seoAdi(baslik) } }),
          alt: { videolar: { aciklamaParse: kisa, aciklamaUzunParse: uzun, video } },
          ...ek?.(istek),
        };
      },
    });
  });
};

export const yollar: Yollar = {
  'v2/videolar/kisalar': (istek) => {
    // Without an id this is NaN, which matches no post, so the sort below keeps the language
    // order.
    const acilan = Number(istek.alanlar.id);
    // `dil` is attached just for this ordering and dropped again right after it.
    const videolar = dilindekilerOnce(
      gonderiler()
        .filter(({ turu }) => turu === 'videolar')
        .map((gonderi) => ({ gonderi, dil: okurBul(gonderi.uyeId)?.dil ?? 'tr' })),
      istek,
    )
      .map(({ gonderi }) => gonderi)
      // Whoever asks for a video gets it first.
      .sort((a, b) => Number(b.id === acilan) - Number(a.id === acilan))
      .map((gonderi) => ({ ...gonderiKaydi(istek, gonderi), yer: 'kisaVideolar' }));
    return sayfala(videolar, istek, 5);
  },
};
