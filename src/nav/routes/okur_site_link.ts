import type { Okur } from '../../api/kayit/okur';
import { siteUrl } from '../../base/config/adresler';

/** The public address of a reader's profile. */
export const okur_site_link = ({ okur }: { okur: Partial<Okur> }) => `${siteUrl}/${okur.kadi}`;
