import { siteUrl } from '../../base/config/adresler';
import type { Okur } from '../../records/okur';

/** The public address of a reader's profile. */
export const okur_site_link = ({ okur }: { okur: Partial<Okur> }) => `${siteUrl}/${okur.kadi}`;
