import type { RenkAdi } from '../../ui/icon/ikonProps';

/** How a post is drawn. Any other name is drawn as "normal". */
export type UxTuru =
  | 'normal'
  | 'gonderiDetay'
  | 'minimal'
  | 'yatay'
  | 'dikey'
  | 'ekranGoruntusu'
  | 'takipler'
  | (string & {});

const YAZILAR = {
  ustYazi: 13,
  uyeAdi: 15,
  uyeKadi: 13,
  bodyBaslik: 15,
  body: 15,
  alintiKitapBaslik: 14,
  alintiYazarBaslik: 12,
  alintiEkBilgi: 12,
};
const ALT_IKONLAR = {
  begen: 20,
  paylasSize: 19,
  disaridaPaylas: 19,
  yorum: 18,
  kaydet: 21,
  istatistikler: 21,
  menu: 19,
};

const DIKEY_BUTON = 'pv-3 ph-1 w-15 gap-1 hover:opacity-50 flex-center gap-2 active:opacity-75__i';

/** Sizes in points. Spacings are units of class strings, with "_" for the decimal point. */
const normal = {
  fontSize: YAZILAR,
  profilResim: 40,
  profilResimMinimal: 24,
  yorumProfilResim: 40,
  smallYorumResim: 32,
  altIkonlar: ALT_IKONLAR,
  altButonSayiSize: 12,
  altButonRenkler: { normalRenk: 'siyah' as RenkAdi },
  ogelerDikeyBosluk: '2_5' as string | number,
  ogelerDikeyBoslukYakin: '1_5',
  rounded: 2,
  roundedXl: 1,
  clRounded: 'rounded-3',
  yanBosluk: 4 as string | number,
  /** A review leaves out its book. */
  isNoIncelemeAltKitap: false,
  /** The vertical post on a wide screen. */
  isDikeyAndBuyuk: false,
  noMetinButon: false,
};

const dikey = {
  ...normal,
  fontSize: { ...YAZILAR, bodyBaslik: 17 },
  altButonSayiSize: 15,
  altIkonlar: {
    begen: 30,
    paylasSize: 26,
    disaridaPaylas: 26,
    yorum: 25,
    kaydet: 26,
    istatistikler: 26,
    menu: 30,
  },
};

const bicimler: Record<string, typeof normal> = {
  normal,
  ekranGoruntusu: {
    ...normal,
    fontSize: { ...YAZILAR, ustYazi: 15, uyeAdi: 16, uyeKadi: 14, bodyBaslik: 16, body: 16 },
    ogelerDikeyBosluk: 4,
  },
  gonderiDetay: {
    ...normal,
    fontSize: { ...YAZILAR, ustYazi: 14, bodyBaslik: 16, body: 16 },
    ogelerDikeyBosluk: 3,
    altIkonlar: { ...ALT_IKONLAR, menu: 22 },
  },
  minimal: {
    ...normal,
    ogelerDikeyBosluk: 2,
    yanBosluk: '2_5',
    isNoIncelemeAltKitap: true,
  },
  yatay: { ...normal, isNoIncelemeAltKitap: true },
  dikey,
  dikeyBuyuk: {
    ...dikey,
    isDikeyAndBuyuk: true,
    altIkonlar: {
      begen: 32,
      paylasSize: 30,
      disaridaPaylas: 30,
      yorum: 30,
      kaydet: 32,
      istatistikler: 30,
      menu: 32,
    },
  },
};

export type GonderiStyle = typeof normal & {
  uxTuru: UxTuru;
  /** Base classes of a button under the post. */
  butonBaseClassName: string;
};

const hazirlar = new Map<string, GonderiStyle>();

/** The sizes of a variant: the same record each time. */
export function gonderiStyleBul(uxTuru: UxTuru, mobil: boolean): GonderiStyle {
  const ad = uxTuru === 'dikey' && !mobil ? 'dikeyBuyuk' : uxTuru;
  const eski = hazirlar.get(ad);
  if (eski) return eski;
  const bicim = (Object.hasOwn(bicimler, ad) && bicimler[ad]) || normal;
  const yeni = {
    ...bicim,
    uxTuru,
    butonBaseClassName:
      uxTuru === 'dikey' ? DIKEY_BUTON : `mt-eksi-${bicim.ogelerDikeyBosluk} pt-3 pb-1_5 `,
  };
  hazirlar.set(ad, yeni);
  return yeni;
}

/** The height of a button under a post, in units. */
export const gonderiButonHeightSpacing = 7;
