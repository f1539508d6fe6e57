import { siteUrl } from '../../base/config/adresler';
import type { Yazar } from '../../records/yazar';

/** The public address of an author. */
export const yazar_site_link = ({ yazar }: { yazar?: Partial<Yazar> }) =>
  yazar?.seo_adi ? `${siteUrl}/yazar/${yazar.seo_adi}` : siteUrl;
