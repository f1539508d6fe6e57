import type { Sayi } from './degerler';
import type { Kitap } from './kitap';
import type { MetinParse } from './metinParse';
import type { Okur } from './okur';
import type { Yazar } from './yazar';

/** One field that was changed. Of "resim" and "kapakresim" the values are addresses. */
export type Duzeltme = {
  duzeltilen?: string;
  duzeltilenBaslik?: string;
  duzeltilenOnce?: string | null;
  duzeltilenSonra?: string | null;
};

/** What a librarian or moderator has done. */
export type DegisiklikKaydi = {
  id?: Sayi;
  uye?: Partial<Okur> | null;
  tarihsaat?: Sayi;
  yazi?: string;
  aciklamaParse?: MetinParse | null;
  duzeltmeler?: Duzeltme[] | null;
  icerik?: { kitaplar?: Kitap | null; yazarlar?: Yazar | null; uyeler?: Okur | null } | null;
  renderTuru?: string;
};
