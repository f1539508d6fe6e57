/*
 * Keeps members' videos and the posts that show them. A video starts as a title and description,
 * gets its file in a separate upload, and is linked to its post by gonderiId. The post's ek
 * function reads the live video object, so edits and a late file appear there without changing the
 * post. baslangic fills in the samples, and the routes list, edit, upload and delete, the changes
 * being open only to the video's owner.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { dosyaSakla } from '../dosyalar';
import { durumParcasi } from '../durumParcasi';
import { konuKaydi } from '../feed/konuKaydi';
import { konular } from '../feed/konular';
import {
  bulunamadi,
  girisli,
  hatali,
  type Istek,
  ikiBicimde,
  sayfala,
  tamAdres,
  type Yollar,
} from '../istek';
import { gonderiKaydi } from '../posts/gonderiKaydi';
import { gonderiBul, gonderiEkle, gonderiler } from '../posts/gonderiler';
import { metinKaydi } from '../posts/metinKaydi';
import { okurAdlari } from '../readers/ornekOkurlar';

type OrnekVideo = {
  id: number;
  uyeId: number;
  baslik: string;
  aciklama: string;
  konuId?: number;
  /** The post made for it. */
  gonderiId?: number;
  /** Set once its file has come. */
  dosya?: { yol: string; genislik: number; yukseklik: number };
  /**
   * A path, not a full address; dosyaKaydi completes it for each request. Only the sample videos
   * are given one here.
   */
  poster?: string;
};

const videolar = durumParcasi((): OrnekVideo[] => []);
const videoBul = (id: unknown) => videolar().find((video) => video.id === Number(id));

/**
 * Gives undefined until the file has come. videoKaydi then puts an empty object in its place,
 * along with the state noVideo.
 */
const dosyaKaydi = (istek: Istek, { dosya, poster }: OrnekVideo) =>
  dosya && {
    ...dosya,
    video: tamAdres(istek, dosya.yol),
    poster: poster ? tamAdres(istek, poster) : '',
  };

function videoKaydi(istek: Istek, video: OrnekVideo) {
  const { id, konuId, aciklama, baslik, gonderiId, dosya } = video;
  const konu = konular().find((biri) => biri.id === konuId);
  return {
    id,
    durum: dosya ? 'yayinda' : 'noVideo',
    baslik: { adi: baslik },
    konu: konu ? konuKaydi(istek, konu) : {},
    islemid: gonderiId ?? 0,
    aciklama,
    aciklamaParse: metinKaydi(istek, aciklama, `video-${id}`)[1],
    video: dosyaKaydi(istek, video) ?? {},
    renderTuru: 'videoYonet',
  };
}

/** A video shows in a post as soon as its record stands; the picture follows when its file has come. */
function gonderisiniYap(video: OrnekVideo, saat = 0) {
  // Samples pass their age in hours and get a fixed id and like count: video 2 becomes post 9102
  // with 40 + 46 = 86 likes. Without an age the spread adds nothing, and the id is whatever
  // gonderiEkle returns.
  video.gonderiId = gonderiEkle({
    ...(saat && { id: 9100 + video.id, begeniSayisi: 40 + video.id * 23 }),
    turu: 'videolar',
    uyeId: video.uyeId,
    yazi: video.aciklama,
    konuId: video.konuId,
    tarihsaat: Math.floor(Date.now() / 1000 - saat * 3600),
    // Works on the video object itself, not a copy. Replacing that object in the list instead of
    // changing it would leave the post showing old data.
    ek: (istek) => {
      const [kisa, uzun] = metinKaydi(istek, video.aciklama, `video-${video.id}`);
      const alt = { aciklamaParse: kisa, aciklamaUzunParse: uzun, video: dosyaKaydi(istek, video) };
      return {
        icerikid: video.id,
        baslikItem: { id: video.id, adi: video.baslik, seo_adi: `video-${video.id}` },
        alt: { videolar: alt },
      };
    },
  }).id;
}

type Ornek = Pick<OrnekVideo, 'baslik' | 'aciklama' | 'konuId'> & {
  kadi: string;
  /** Hours ago. */
  saat: number;
  /**
   * A sample without this has no file and gets no post at the start.
   */
  dosya?: [ad: string, genislik: number, yukseklik: number];
};
const ornekler: Ornek[] = [
  {
    kadi: 'ayse',
    saat: 30,
    baslik: 'Kitaplığımdan bir tur',
    aciklama: 'Yıllardır biriken raflar. En sevdiğim üçüncü sıra, alfabetik olmayan tek sıra.',
    konuId: 1,
  },
  {
    kadi: 'ayse',
    saat: 3,
    baslik: 'Rafların arasında',
    aciklama: 'Kütüphanenin en sessiz köşesi burası. Sesini açarsanız siz de duyarsınız.',
    konuId: 1,
    dosya: ['raf', 640, 360],
  },
  {
    kadi: 'emily',
    saat: 5,
    baslik: 'Reading by the sea',
    aciklama: 'Twelve seconds of the best reading spot in town. Bring a jumper.',
    dosya: ['deniz', 540, 960],
  },
  {
    kadi: 'nigar',
    saat: 7.5,
    baslik: 'Gecə oxuları',
    aciklama: 'Bir fəsil də, sonra yatıram. Söz verirəm.',
    dosya: ['gece', 540, 960],
  },
];

/**
 * Reads synchronously and throws if the sample file is missing, which would stop baslangic.
 */
const oku = (ad: string) => readFileSync(join(__dirname, 'ornekVideolar', `${ad}.mp4`));

export const baslangic = () => {
  ornekler.forEach(({ kadi, saat, dosya, ...ornek }, sira) => {
    // A reader's id is their position in okurAdlari plus one, so the order of that list decides
    // who owns the samples.
    const uyeId = okurAdlari.findIndex(([adi]) => adi === kadi) + 1;
    const video: OrnekVideo = { id: sira + 1, uyeId, ...ornek };
    if (dosya) {
      const [ad, genislik, yukseklik] = dosya;
      // Sample files go through the same storage as uploads, so dosyaKaydi needs no special case
      // for them.
      const { yol } = dosyaSakla(new File([oku(ad)], `${ad}.mp4`, { type: 'video/mp4' }));
      video.dosya = { yol, genislik, yukseklik };
      // Numbers from 100 to 199 are upright drawings and those below 100 are wide ones. The 540 by
      // 960 sample at position 2 gets 102.svg, and the 640 by 360 one at position 1 gets 1.svg.
      video.poster = `/resimler/fotograflar/${yukseklik > genislik ? 100 + sira : sira}.svg`;
      gonderisiniYap(video, saat);
    }
    videolar().push(video);
  });
};

export const yollar: Yollar = {
  'v2/videolar/benimkiler': girisli((istek) =>
    sayfala(
      videolar()
        .filter(({ uyeId }) => uyeId === istek.uye.id)
        .toReversed()
        .map((video) => videoKaydi(istek, video)),
      istek,
    ),
  ),
  'v2/videolar/bilgi': girisli((istek) => {
    const video = videoBul(istek.alanlar.id);
    // Covers both a video that doesn't exist and one of another member, so the answer doesn't tell
    // them apart.
    if (video?.uyeId !== istek.uye.id) return bulunamadi;
    return ikiBicimde({ video: videoKaydi(istek, video) });
  }),
  'v2/videolar/ekle': girisli((istek) => {
    const { id, konuId, aciklama = '', baslik = '' } = istek.alanlar;
    if (!baslik.trim())
      return hatali(
        istek,
        'Lütfen video başlığını giriniz',
        'Please enter a title for the video',
        'Zəhmət olmasa videonun başlığını yazın',
      );
    // A missing, zero or non-numeric topic becomes undefined, which videoKaydi shows as an empty
    // topic.
    const alanlar = { baslik, aciklama, konuId: Number(konuId) || undefined };
    const eski = id ? videoBul(id) : undefined;
    // An id means editing, and it must belong to a video of this member. An unknown id is refused
    // and doesn't create a new video.
    if (id && eski?.uyeId !== istek.uye.id) return bulunamadi;
    // New ids are one above the highest in use; the 0 makes the first one 1 when the list is
    // empty. After the four samples the next id is 5.
    const video = eski ?? {
      id: Math.max(0, ...videolar().map((biri) => biri.id)) + 1,
      uyeId: istek.uye.id,
      ...alanlar,
    };
    // Changing the stored object in place keeps its id, file and post link, and the post sees the
    // new text.
    if (eski) Object.assign(eski, alanlar);
    else videolar().push(video);
    if (!video.gonderiId) gonderisiniYap(video);
    const gonderi = gonderiBul(video.gonderiId);
    return ikiBicimde({
      video: { id: video.id },
      ...(gonderi && { gonderi: gonderiKaydi(istek, gonderi) }),
    });
  }),
  'v2/videolar/yukle': girisli((istek) => {
    const [dosya] = istek.dosyalar;
    const { id, genislik, yukseklik } = istek.alanlar;
    const video = videoBul(id);
    // Checked before storing, so a refused upload leaves no file behind.
    if (!dosya || video?.uyeId !== istek.uye.id) {
      return hatali(
        istek,
        'Video yüklenemedi.',
        'The video could not be uploaded.',
        'Video yüklənmədi.',
      );
    }
    const { yol } = dosyaSakla(dosya);
    video.dosya = { yol, genislik: Number(genislik), yukseklik: Number(yukseklik) };
    // Needed for a video that has had no post so far, such as the first sample. The new post is
    // dated now.
    if (!video.gonderiId) gonderisiniYap(video);
    return { video: dosyaKaydi(istek, video) };
  }),
  'v2/videolar/sil': girisli(({ uye, alanlar }) => {
    const video = videoBul(alanlar.id);
    if (video?.uyeId !== uye.id) return bulunamadi;
    videolar().splice(videolar().indexOf(video), 1);
    const gonderi = gonderiBul(video.gonderiId);
    // The post may already be gone. Without the check, indexOf would give -1 and splice would
    // remove the last post in the list.
    if (gonderi) gonderiler().splice(gonderiler().indexOf(gonderi), 1);
    return { gonderi: video.gonderiId };
  }),
};
