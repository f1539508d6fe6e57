/** A record's part of its page's address: "dune--123". */
export const seoId = ({ seo_adi, id }: { seo_adi?: string; id?: string | number }) =>
  `${seo_adi}--${id}`;
