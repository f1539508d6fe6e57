/*
 * Draws sample photos as SVG and creates the sample posts that show them. A drawing's number alone
 * decides its shape, scene and colours, so no image files are needed. baslangic adds the posts,
 * and each post builds its photo records when its ek function is called with a request. Sizes
 * reported through resimBoyutAyarla are kept in olculer and show up in later records of the photos
 * marked as unmeasured.
 */
import { sahneler } from '../cizim/sahneler';
import { renkTakimi, svg, yerlestir } from '../cizim/svg';
import { durumParcasi } from '../durumParcasi';
import { type Istek, tamAdres, type Yollar } from '../istek';
import type { Resimler } from '../ozellikler';
import { gonderiEkle } from '../posts/gonderiler';
import { metinKaydi } from '../posts/metinKaydi';
import { okurAdlari } from '../readers/ornekOkurlar';

/** The shapes that photos come in. The hundreds of a photo's id say which. */
const bicimler = {
  yatay: [1200, 800],
  dik: [800, 1200],
  kare: [1000, 1000],
  panorama: [1800, 600],
  telefon: [900, 1900],
} as const;
type Bicim = keyof typeof bicimler;
/**
 * The order of the keys above is part of the numbering: yatay is 0, dik is 1, and so on.
 * Reordering them would change the shape behind existing addresses.
 */
const bicimAdlari = Object.keys(bicimler) as Bicim[];
const manzaralar = ['deniz', 'ev', 'dag', 'cicek', 'sehir', 'gece'] as const;

export const resimler: Resimler = {
  // Picture 190 shows both rules: its hundreds give 1, so it is dik at 800 by 1200, and 190 modulo
  // 6 is 4, so the scene is sehir. From number 500 on the shapes start again.
  fotograflar: (id) => {
    const [en, boy] = bicimler[bicimAdlari[Math.floor(id / 100) % bicimAdlari.length] ?? 'yatay'];
    const ciz = sahneler[manzaralar[id % manzaralar.length] ?? 'deniz'];
    const sahne = ciz(renkTakimi(id * 3 + 1), id, '');
    return svg(en, boy, yerlestir([0, 0, en, boy], '0 0 400 400', sahne));
  },
};

type Ornek = {
  kadi: string;
  /** Hours ago. */
  saat: number;
  yazi: string;
  fotograflar: Bicim[];
  /**
   * Sends kapaliFotograf with the post.
   */
  kapali?: boolean;
  /** The service has not measured these. */
  olculmemis?: boolean;
};

const ornekler: Ornek[] = [
  {
    kadi: 'zeynep_okur',
    saat: 1,
    yazi: 'Sahafta bulduğum köşe. Kimse yerimi almasın diye kitabımı bırakıp çay almaya gittim.',
    fotograflar: ['dik'],
    olculmemis: true,
  },
  {
    kadi: 'emily',
    saat: 2.5,
    yazi: 'Two views from the same bench: one before chapter ten, one after it.',
    fotograflar: ['yatay', 'dik'],
  },
  {
    kadi: 'nigar',
    saat: 4,
    yazi: 'Dənizkənarı kitabxananın pəncərəsi bütün divarı tutur.',
    fotograflar: ['panorama'],
  },
  {
    kadi: 'deniz',
    saat: 6,
    yazi: 'Sürprizi kaçırmak istemeyenler için kapalı bıraktım: ciltli baskının içindeki çizimler.',
    fotograflar: ['kare', 'dik', 'yatay'],
    kapali: true,
  },
  {
    kadi: 'thomas',
    saat: 9,
    yazi: 'My reading list, as long as my phone allows.',
    fotograflar: ['telefon'],
  },
];

/** Sizes that the app has told, by the photo's id. */
const olculer = durumParcasi(() => new Map<number, { width: number; height: number }>());

/**
 * Posts count up from here, and a photo's id is ten times the post's id plus its position: post
 * 9001 has photos from 90010. More than ten photos in one post would run into the ids of the next.
 */
const ILK_ID = 9000;

function fotografKaydi(istek: Istek, bicim: Bicim, id: number, olculmemis = false) {
  // The remainder stays below 97, so it can't spill into the hundreds that carry the shape. For
  // photo 90000 in dik, 630000 modulo 97 is 82, which gives drawing 182.
  const cizimNo = bicimAdlari.indexOf(bicim) * 100 + ((id * 7) % 97);
  const resim = tamAdres(istek, `/resimler/fotograflar/${cizimNo}.svg`);
  const olcu = olculer().get(id);
  // Until a size has been reported, the record has no width or height and genislikKontrol is 0.
  // Afterwards it has the reported size and 1. Photos with a known shape ignore reported sizes.
  if (olculmemis) return { id, resim, ...olcu, genislikKontrol: olcu ? 1 : 0 };
  const [width, height] = bicimler[bicim];
  return { id, resim, width, height, genislikKontrol: 1 };
}

export const baslangic = () => {
  ornekler.forEach(({ kadi, saat, yazi, fotograflar, kapali, olculmemis }, sira) => {
    const id = ILK_ID + sira;
    gonderiEkle({
      id,
      turu: 'duvar',
      uyeId: okurAdlari.findIndex(([ad]) => ad === kadi) + 1,
      yazi,
      tarihsaat: Math.floor(Date.now() / 1000 - saat * 3600),
      begeniSayisi: 12 + sira * 31,
      // This has to stay a function: the sizes are looked up when it runs, so one reported after
      // the start is still picked up.
      ek: (istek) => {
        const [durumParse, durumUzunParse] = metinKaydi(istek, yazi, `gonderi-${id}`);
        return {
          ...(kapali && { kapaliFotograf: 1 }),
          alt: {
            duvar: { durumParse, durumUzunParse },
            resimler: fotograflar.map((bicim, no) =>
              fotografKaydi(istek, bicim, id * 10 + no, olculmemis),
            ),
          },
        };
      },
    });
  });
};

export const yollar: Yollar = {
  'v2/gonderiler/diger/resimBoyutAyarla': ({ alanlar }) => {
    const { id, width, height } = alanlar;
    // Ids arrive as text and are turned into numbers, because fotografKaydi looks them up with
    // numeric ids. A new report replaces the earlier one.
    olculer().set(Number(id), { width: Number(width), height: Number(height) });
    return {};
  },
  resimBuyut: () => ({}),
};
