import type { Yazar } from '../../api/kayit/yazar';
import { siteUrl } from '../../base/config/adresler';

/** The public address of an author. */
export const yazar_site_link = ({ yazar }: { yazar?: Partial<Yazar> }) =>
  yazar?.seo_adi ? `${siteUrl}/yazar/${yazar.seo_adi}` : siteUrl;
