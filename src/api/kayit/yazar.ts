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
  /** The rank in a ranked list. */
  b?: string | number;
  renderTuru?: string;
};
