import type { Depo, OrnekOkur, UyeDurumu } from './depo';

/** What a handler gets to answer with. */
export type Istek = {
  depo: Depo;
  /** Query and body fields together. */
  alanlar: Record<string, string>;
  dosyalar: File[];
  /** The signed-in reader and what is remembered of them. */
  uye?: OrnekOkur;
  durum?: UyeDurumu;
  /** The address that the app reaches this service by. */
  adres: string;
};

/** The payload of the reply; `hata` makes it a failure. */
export type Isleyici = (istek: Istek) => Record<string, unknown>;

/** Handlers by path. Each file in `yollar/` exports some. */
export type Yollar = Record<string, Isleyici>;

export const girisGerekli = { hata: 1, hataTuru: 'oturum' };
export const bulunamadi = { hata: 1, hataMesaji: 'Kayıt bulunamadı.' };

/** A text of the service in the language that the app asks for. */
export const dilde = ({ alanlar }: Istek, tr: string, en: string, az: string) =>
  alanlar.hl === 'en' ? en : alanlar.hl === 'az' ? az : tr;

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
