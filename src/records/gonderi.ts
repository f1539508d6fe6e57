import type { Isaret, Sayi } from './degerler';
import type { Kitap } from './kitap';
import type { Konu } from './konu';
import type { MetinParse } from './metinParse';
import type { OkumaHedefi } from './okumaHedefi';
import type { Okur } from './okur';
import type { Yazar } from './yazar';
import type { Yorum } from './yorum';

export type GonderiTuru =
  | 'duvar'
  | 'videolar'
  | 'yorumlar'
  | 'sozler'
  | 'okumalar'
  | 'gonderi_alintilamalar'
  | 'okuma_hedefleri';

/** One photo of a post. Only the ratio of its sides is used. */
export type GonderiResmi = {
  id?: Sayi;
  resim: string;
  width?: Sayi;
  height?: Sayi;
  /** The service has measured the picture. */
  genislikKontrol?: Isaret;
};

/** A short entry that belongs to a post: a rating given, a related post. */
export type GovdeOgesi = {
  baslik?: string;
  islemid?: Sayi;
  neOkusam?: Isaret;
  puan?: Sayi;
  max?: Sayi;
  isPuan?: Isaret;
};

export type GonderiVideosu = {
  video?: string;
  poster?: string;
  /** Pixels. */
  genislik?: Sayi;
  yukseklik?: Sayi;
};

/** What a post is about: one record for its kind, and what is attached to it. */
export type GonderiAlt = {
  duvar?: { durumParse?: MetinParse; durumUzunParse?: MetinParse };
  videolar?: {
    aciklamaParse?: MetinParse;
    aciklamaUzunParse?: MetinParse;
    video?: GonderiVideosu;
  };
  yorumlar?: { yorumParse?: MetinParse; yorumUzunParse?: MetinParse };
  sozler?: {
    sozParse?: MetinParse;
    sozUzunParse?: MetinParse;
    sayfa?: Sayi;
    kaynak?: string;
  };
  gonderi_alintilamalar?: {
    gonderi?: Gonderi;
    gonderiMesaj?: string;
    yorumParse?: MetinParse;
    yorumUzunParse?: MetinParse;
  };
  okuma_hedefleri?: OkumaHedefi;
  kitaplar?: Partial<Kitap>;
  yazarlar?: Partial<Yazar>;
  resimler?: GonderiResmi[];
};

/** What the signed-in member has done with the post, and may do. */
export type GonderiButon = {
  begeni?: Isaret;
  paylas?: Isaret;
  paylasDisable?: Isaret;
  /** "2": saved, "1": not. Absent: there is no button. */
  kaydetDurum?: Sayi;
  arti1?: Isaret;
  yorumDisable?: Isaret;
  yorumOneCikar?: Isaret;
};

export type ReklamButonTuru =
  | 'izle'
  | 'beniTakipEt'
  | 'begen'
  | 'dahaFazlaBilgi'
  | 'kitapOkuyacaklarinaEkle'
  | 'kitapSatinAl'
  | 'otomatikSatinAl'
  | 'satinAl'
  | 'mesajGonder'
  | 'uygulamayiIndir'
  | 'tekrarPaylas'
  | 'yorumYap'
  | 'kitapZiyaret'
  | 'okurZiyaret'
  | 'yazarZiyaret';

export type ReklamButonu = {
  tur?: ReklamButonTuru;
  fiyat?: { link?: string };
  link?: string;
  android?: string;
  ios?: string;
  kitap?: Partial<Kitap>;
  okur?: Partial<Okur>;
  yazar?: Partial<Yazar>;
};

export type Tanidik = { adi?: string; resim?: string };

export type GonderiDebugSatiri = { baslik?: string; icerik?: unknown; gonderiId?: Sayi };
export type MenuDebugSatiri = {
  baslik?: string;
  icerik?: unknown;
  active?: Isaret;
  forceBaslik?: Isaret;
};

/** What describes a post's place in one list, and never moves to another with a change. */
type GonderiYeri = {
  yer?: string;
  kaynak?: { kaynak?: string; kaynakId?: Sayi };
  ustYazi?: string;
  ustYaziUye?: Partial<Okur>;
  ustYaziTuru?: string;
  /** The comment shown with the post. */
  yorum?: Yorum;
  ustId?: Sayi;
  ustIdFarkliMi?: Isaret;
  sabit?: unknown;
  /** In changes: the id of the post that this one replaces. */
  eskiId?: Sayi;
};

/** What only the phone sets, through changes. */
type GonderiTelefonAlanlari = {
  /** Removed, and drawn no more. */
  gizleRender?: boolean;
  /** A new value makes an open post reload its comments. */
  gonderiDetayYenile?: number;
  oneriGizle?: Isaret;
  oneriGizleUye?: Partial<Okur> | null;
};

/** A post. Any field may be missing. */
export type Gonderi = GonderiYeri &
  GonderiTelefonAlanlari & {
    id: Sayi;
    turu?: GonderiTuru | (string & {});
    turualt?: string;
    /** The quote, text or video behind the post, in its own store. */
    icerikid?: Sayi;
    /** For a review: the book. */
    icerikidalt?: Sayi;
    uye?: Partial<Okur>;
    /** Unix seconds, or "YYYY-MM-DD HH:mm:ss". */
    tarihsaat?: Sayi;
    /** Stands after the author's name. */
    yazi?: string;
    baslikItem?: { id?: Sayi; adi?: string; seo_adi?: string };
    konu?: Partial<Konu>;
    alt?: GonderiAlt;
    /** Reading progress. */
    sayfa?: { sayfa?: Sayi; toplamSayfa?: Sayi };
    govde?: GovdeOgesi[];
    govdeSayfa?: GovdeOgesi[];
    begeniSayisi?: Sayi;
    arti1Sayisi?: Sayi;
    paylasimSayisi?: Sayi;
    alintiSayisi?: Sayi;
    yorumSayisi?: Sayi;
    gosterimSayisi?: Sayi;
    gormeSayisi?: Sayi;
    ustGormeSayisi?: Sayi;
    begenenTanidiklar?: Tanidik[];
    tanidikTakipciler?: { sayi?: Sayi; liste?: Tanidik[] };
    buton?: GonderiButon;
    silinme?: Isaret;
    uyari?: { baslik?: string; bilgi?: string; dugme?: string };
    uyarilar?: string[];
    kapaliFotograf?: Isaret;
    isKonuyaOzgu?: Isaret;
    isArsiv?: Isaret;
    isArsivGizlendi?: Isaret;
    ilgiKutucugu?: unknown;
    istatistikButonu?: Isaret;
    istatistikButonuDetaylar?: Isaret;
    reklamButon?: ReklamButonu;
    /** Seconds. */
    snler?: { statSn?: Sayi; gorulmeSn?: Sayi; intervalSn?: Sayi };
    _debug?: GonderiDebugSatiri[];
    menuDebug?: MenuDebugSatiri[];
    renderTuru?: string;
  };
