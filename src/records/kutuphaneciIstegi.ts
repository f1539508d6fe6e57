import type { Isaret, Sayi } from './degerler';
import type { Kitap } from './kitap';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';
import type { Yazar } from './yazar';

/** What a librarian may do with a request. */
export type IstekIslemi =
  | 'ilgileniyorum'
  | 'notEkle'
  | 'baskiyiEkle'
  | 'kitapDuzenle'
  | 'yazarDuzenle'
  | 'kitapEkle'
  | 'moderatoreYonlendir'
  | 'istekTamamla'
  | 'geriAl';

export type IstekGecmisKaydi = {
  okur?: Partial<Okur> | null;
  tarihsaat?: Sayi;
  islemBaslik?: string;
  aciklamaParse?: MetinParse | null;
};

/** What a reader asks the librarians for: a missing book or edition, or better information. */
export type KutuphaneciIstegi = {
  id?: Sayi;
  tarihsaat?: Sayi;
  /** The name of its kind. */
  turBaslik?: string;
  durumBilgi?: { turu?: string; yazi?: string } | null;
  /** The book or author that it is about. */
  icerikId?: Sayi;
  ilgiliKitap?: Kitap | null;
  ilgiliYazar?: Yazar | null;
  /** Only there for those who may act on it. */
  islemler?: { [Ad in IstekIslemi]?: Isaret } | null;
  modlog?: IstekGecmisKaydi[] | null;
  renderTuru?: string;
};
