import type { ButonAjaxVerisi } from './butonAjax';
import type { Sayi } from './degerler';
import type { Konu } from './konu';

/** An author; magazines and translators have the same record. */
export type Yazar = {
  id?: string | number;
  /** The web name, which fills the page's address. */
  seo_adi: string;
  adi: string;
  resim?: string | null;
  /** Out of 10, shown as it comes. */
  puan?: string | number;
  /** What kind of writer: a poet, say. */
  turlerAdi?: string;
  okudu?: string | number;
  ekBilgi?: string;
  resimB?: string | null;
  enPopulerKitap?: { id?: Sayi; seo_adi?: string; adi?: string } | null;
  /** The author's part in that book. */
  enPopulerKitapTuru?: string;
  /** The kinds of work; each is a section of the author's page. */
  turler?: { baslik?: string; filtreBaslik?: string; seo: string }[] | null;
  begeniButon?: ButonAjaxVerisi | null;
  takipButon?: ButonAjaxVerisi | null;
  puan_kisiDuz?: Sayi;
  okuduDuz?: Sayi;
  begeniDuz?: Sayi;
  gosterimDuz?: Sayi;
  konular?: Konu[] | null;
  /** The rank in a ranked list. */
  b?: string | number;
  renderTuru?: string;
};
