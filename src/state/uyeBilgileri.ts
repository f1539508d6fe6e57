import type { Okur } from '../records/okur';
import { bosOkurItem } from './bosOkurItem';

/** The signed-in member, as the service sends the record. */
export type UyeBilgileri = Okur & {
  /** Only on a record that came from the service. */
  _isLoadedAndDolu: boolean;
  /** Unseen notifications. */
  bBSayisi: number;
  /** Unread messages. */
  bMSayisi: number;
  /** Message requests. */
  digerMesajSayisi: number;
  email: string;
  emailOnayGerekli: number;
  akisKitapAyari: number;
  epostaOnayi: number;
  /** The most photos that one post may carry. */
  fotografSiniri: number;
  grupid: string;
  isSiki: boolean;
  isYeni: boolean;
  okuduDuz: number;
  okuyacak: string | number;
  sayiHikaye: number;
  takipcisayisi: number;
  takipettigisayisi: number;
  takiplerAyar?: 'liste' | 'kanal' | 'belirsiz';
  anaYetki?: unknown;
  yetkiler?: { kutuphanecilik?: unknown; min?: unknown };
};

export const bosUyeBilgileri: UyeBilgileri = {
  ...bosOkurItem,
  _isLoadedAndDolu: false,
  bBSayisi: 0,
  bMSayisi: 0,
  digerMesajSayisi: 0,
  email: '',
  emailOnayGerekli: 0,
  akisKitapAyari: 0,
  epostaOnayi: 0,
  fotografSiniri: 0,
  grupid: '',
  isSiki: false,
  isYeni: false,
  okuduDuz: 0,
  okuyacak: '',
  sayiHikaye: 0,
  takipcisayisi: 0,
  takipettigisayisi: 0,
  takiplerAyar: undefined,
};
