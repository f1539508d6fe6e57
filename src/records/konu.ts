/** A topic that readers follow and write about. */
export type Konu = {
  id: string | number;
  seo_adi: string;
  adi: string;
  resim?: string | null;
  aciklama?: string | null;
  uyeSayisi?: string | number;
  /** New posts. */
  gundemSayisi?: string | number;
  /** Non-zero: the member follows it. */
  isTakip?: string | number | boolean;
  /** Where a search has found it. */
  kaynak?: string;
  renderTuru?: string;
};
