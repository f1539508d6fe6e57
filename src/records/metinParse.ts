import { metni } from '../base/metni';

/** A piece of a text that the service has parsed: a mention, an address, a bold run. */
export type ParseParcasi = {
  type: string;
  item?: unknown;
  id?: string | number;
};

export type DilBilgisi = {
  isCeviri?: boolean | number;
  kaynakDil?: string;
  orjParse?: MetinParse;
};

/** A text as the service sends it. */
export type MetinParse = {
  parse?: (string | ParseParcasi)[];
  /** Cut by the service: the whole text is on its own page. */
  isUzunKisaltma?: boolean | number;
  /** Long: the reader can open it in place. */
  isKisaKisaltma?: boolean | number;
  key?: string;
  dolu?: boolean | number;
  dilBilgisi?: DilBilgisi;
};

const parcaDoluMu = (parca: string | ParseParcasi | null | undefined) =>
  typeof parca === 'string' ? parca !== '' : !!parca;

/** No piece has content. */
export const metinBosMu = (metin?: MetinParse | null) =>
  !Array.isArray(metin?.parse) || !metin.parse.some(parcaDoluMu);

export const adi = (item: unknown) =>
  item && typeof item === 'object' && 'adi' in item ? metni(item.adi) : '';
