import type { Sayi } from '../../../records/degerler';

/** What is sent, in this order. */
export type IstekFormu = {
  turId: Sayi;
  icerikId: Sayi;
  tabloId: Sayi;
  baslik: string;
  yazar: string;
  yayinevi: string;
  sayfa: string;
  aciklama: string;
  /** What the service says about this kind of request. */
  mesaj?: string | false;
};

type Alan = 'yayinevi' | 'sayfa' | 'baslik' | 'yazar' | 'aciklama';

const EKSIK_KITAP = 1;
const EKSIK_BASKI = 2;
const EKSIK_BILGI = 4;

/** The title of a request and what it asks for, by its kind. */
export function istekTuru(turId: number) {
  const baskiMi = turId === EKSIK_BASKI;
  const bilgiMi = turId === EKSIK_BILGI;
  const alanlar: Alan[] = [
    ...(baskiMi ? (['yayinevi', 'sayfa'] as const) : []),
    ...(bilgiMi ? [] : (['baslik'] as const)),
    ...(turId === EKSIK_KITAP ? (['yazar'] as const) : []),
    'aciklama',
  ];
  return { baskiMi, bilgiMi, alanlar };
}
