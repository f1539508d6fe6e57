import type { OrnekOkur } from './readers/okurlar';

/** What a handler gets to answer with. */
export type Istek = {
  /** Query, body and path (":turu") fields together. */
  alanlar: Record<string, string>;
  dosyalar: File[];
  /** The signed-in reader. */
  uye?: OrnekOkur;
  /** The address that the app reaches this service by. */
  adres: string;
};

export type Cevap = Record<string, unknown>;

/** The payload of the reply; `hata` makes it a failure. */
export type Isleyici = (istek: Istek) => Cevap | Promise<Cevap>;

/** Handlers by path. Every file in a feature's folder may export some as `yollar`. */
export type Yollar = Record<string, Isleyici>;

export const girisGerekli = { hata: 1, hataTuru: 'oturum' };
/** The reply says so in the reader's language. */
export const bulunamadi = { hata: 1, hataMesaji: 'bulunamadi' };

/** A handler that only members get an answer from. */
export const girisli =
  (isleyici: (istek: Istek & { uye: OrnekOkur }) => Cevap | Promise<Cevap>): Isleyici =>
  ({ uye, ...istek }) =>
    uye ? isleyici({ ...istek, uye }) : girisGerekli;

/** For replies that the app reads in either shape, whichever road it asked by. */
export const ikiBicimde = (icerik: Cevap): Cevap => ({ ...icerik, _sonuc: icerik });

/** The address of a picture or an uploaded file. */
export const tamAdres = ({ adres }: Istek, yol: string) => (yol ? `${adres}${yol}` : '');

/** A text of the service in the language that the app asks for. */
export const dilde = ({ alanlar }: Istek, tr: string, en: string, az: string) =>
  alanlar.hl === 'en' ? en : alanlar.hl === 'az' ? az : tr;

/** A failure that says why. */
export const hatali = (istek: Istek, tr: string, en: string, az: string) => ({
  hata: 1,
  hataMesaji: dilde(istek, tr, en, az),
});

/** One page of a list, in the form that the app's lists read. */
export function sayfala<T>(liste: T[], { alanlar }: Istek, sayfada = 15, anahtar = 'gonderiler') {
  const sayfa = Math.max(1, Number(alanlar.sayfa) || 1);
  return {
    [anahtar]: liste.slice((sayfa - 1) * sayfada, sayfa * sayfada),
    sayfa,
    sayfada,
    toplamSayfa: Math.ceil(liste.length / sayfada),
    toplamicerik: liste.length,
    kume: sayfa,
    z: sayfa * sayfada,
  };
}
