import { siteUrl } from '../../base/config/adresler';
import type { Konu } from '../../records/konu';

/** The public address of a topic. */
export const konu_site_link = ({ item }: { item?: Partial<Konu> }) =>
  item?.seo_adi ? `${siteUrl}/konu/${item.seo_adi}` : siteUrl;
