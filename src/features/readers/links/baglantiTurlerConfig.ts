/*
 * Defines the kinds of profile links and looks them up by the key stored in a link. The table
 * holds what is the same in every language, together with the names of the texts that are not.
 * baglantiTuruBul gives the raw definition and can be called anywhere; useBaglantiTuru builds on
 * it and puts the texts in place of their names, so it has to follow the rules of hooks.
 */
import { siteUrl } from '../../../base/config/adresler';
import type { ekMetinler } from '../../../lang/ekMetinler';
import { useEkMetin } from '../../../lang/useEkMetin';
import {
  IkonFacebook,
  IkonGithub,
  IkonHedef,
  IkonInstagram,
  IkonLink,
  IkonLinkedin,
  IkonLirevoSiyah,
  IkonMtMenu,
  IkonSpotify,
  IkonTiktok,
  IkonTwitter,
  IkonV3KitapDolu,
  IkonV3YazarDolu,
  IkonYoutube,
} from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';

type Ekler = typeof ekMetinler;
/**
 * The names of those texts whose first entry is a string. The others map to never and drop out of
 * the union, so a definition that names one of them does not compile.
 */
type YaziAdi = { [A in keyof Ekler]: Ekler[A][0] extends string ? A : never }[keyof Ekler];

type TurTanimi = {
  /** The network's own name; the other kinds have a text. */
  ad?: string;
  /**
   * Used when there is no ad. With neither, useBaglantiTuru gives an empty title.
   */
  baslik?: YaziAdi;
  Ikon: IkonTuru;
  /** The colour behind the icon. */
  brandColor: string;
  /**
   * A sample value. The kinds whose value is picked have none, and a heading gets its sample from
   * the texts in useBaglantiTuru.
   */
  ornek?: string;
  /**
   * The name of the explaining text, not the text itself.
   */
  bilgi: YaziAdi;
  /** Profiles stand under this address; the value holds the user name alone. */
  profilAdresi?: string;
};

const siyah = '#000000';

/** The kinds of profile links, in the order in which they are offered. */
export const baglantiTurlerConfig = {
  baglanti: {
    baslik: 'baglantiHarici',
    Ikon: IkonLink,
    brandColor: siyah,
    ornek: siteUrl,
    bilgi: 'baglantiHariciBilgi',
  },
  baslik: {
    baslik: 'baglantiBaslik',
    Ikon: IkonMtMenu,
    brandColor: siyah,
    bilgi: 'baglantiBaslikBilgi',
  },
  kitap: {
    baslik: 'baglantiKitap',
    Ikon: IkonV3KitapDolu,
    brandColor: siyah,
    bilgi: 'baglantiKitapBilgi',
  },
  yazar: {
    baslik: 'baglantiYazar',
    Ikon: IkonV3YazarDolu,
    brandColor: siyah,
    bilgi: 'baglantiYazarBilgi',
  },
  gonderi: {
    baslik: 'baglantiGonderi',
    Ikon: IkonHedef,
    brandColor: siyah,
    ornek: `${siteUrl}/gonderi/123456`,
    bilgi: 'baglantiGonderiBilgi',
  },
  lirevo: {
    baslik: 'baglantiLirevo',
    Ikon: IkonLirevoSiyah,
    brandColor: siyah,
    bilgi: 'baglantiLirevoBilgi',
  },
  facebook: {
    ad: 'Facebook',
    Ikon: IkonFacebook,
    brandColor: '#4267B2',
    ornek: 'Lirevo',
    bilgi: 'baglantiFacebookBilgi',
    profilAdresi: 'https://www.facebook.com/',
  },
  twitter: {
    ad: 'Twitter',
    Ikon: IkonTwitter,
    brandColor: '#1DA1F2',
    ornek: '@lirevo',
    bilgi: 'baglantiTwitterBilgi',
    profilAdresi: 'https://twitter.com/',
  },
  instagram: {
    ad: 'Instagram',
    Ikon: IkonInstagram,
    brandColor: '#E1306C',
    ornek: '@lirevo',
    bilgi: 'baglantiInstagramBilgi',
    profilAdresi: 'https://www.instagram.com/',
  },
  youtube: {
    ad: 'YouTube',
    Ikon: IkonYoutube,
    brandColor: '#FF0000',
    ornek: 'https://www.youtube.com/@kullaniciAdiniz',
    bilgi: 'baglantiYoutubeBilgi',
  },
  linkedin: {
    ad: 'LinkedIn',
    Ikon: IkonLinkedin,
    brandColor: '#0077B5',
    ornek: 'https://www.linkedin.com/company/lirevo',
    bilgi: 'baglantiLinkedinBilgi',
  },
  tiktok: {
    ad: 'TikTok',
    Ikon: IkonTiktok,
    brandColor: siyah,
    ornek: '@lirevo',
    bilgi: 'baglantiTiktokBilgi',
    profilAdresi: 'https://www.tiktok.com/@',
  },
  spotify: {
    ad: 'Spotify',
    Ikon: IkonSpotify,
    brandColor: '#1DB954',
    ornek: 'https://open.spotify.com/user/lirevo',
    bilgi: 'baglantiSpotifyBilgi',
  },
  github: {
    ad: 'GitHub',
    Ikon: IkonGithub,
    brandColor: siyah,
    ornek: 'lirevo',
    bilgi: 'baglantiGithubBilgi',
    profilAdresi: 'https://github.com/',
  },
} satisfies Record<string, TurTanimi>;

/**
 * Since the table is checked with "satisfies" and not annotated as a Record, its keys stay known
 * and this is a union of them; an annotation would leave plain string.
 */
export type BaglantiTuru = keyof typeof baglantiTurlerConfig;
/**
 * Object.keys is typed as string[], hence the cast. It keeps the written order because no key
 * looks like an integer; a key such as "1" would jump to the front.
 */
export const baglantiTurleri = Object.keys(baglantiTurlerConfig) as BaglantiTuru[];

/** A kind that this version does not know looks like an outside link. */
export const baglantiTuruBul = (tur: string): TurTanimi =>
  Object.hasOwn(baglantiTurlerConfig, tur)
    ? baglantiTurlerConfig[tur as BaglantiTuru]
    : baglantiTurlerConfig.baglanti;

/** Names and explains the kinds in the interface language. */
export function useBaglantiTuru() {
  const ek = useEkMetin();
  // Takes any string: an unknown kind comes back with the icon, colour and texts of "baglanti".
  return (tur: string) => {
    // What stays in tanim, namely Ikon, brandColor and a profilAdresi if there is one, is passed
    // on unchanged.
    const { ad, baslik, bilgi, ornek, ...tanim } = baglantiTuruBul(tur);
    // "twitter" has an ad and is titled "Twitter" in every language, while "kitap" has none and
    // gets the text baglantiKitap. The sample of a heading is words and so is looked up as well;
    // the other samples are values and stay as they are.
    return {
      ...tanim,
      baslik: ad ?? (baslik ? ek(baslik) : ''),
      bilgi: ek(bilgi),
      ornek: tur === 'baslik' ? ek('baglantiBaslikOrnegi') : ornek,
    };
  };
}
