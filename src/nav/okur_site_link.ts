import { siteUrl } from '../app/adresler';
import type { Okur } from '../readers/okur';

/** The public address of a reader's profile. */
export const okur_site_link = ({ okur }: { okur: Partial<Okur> }) => `${siteUrl}/${okur.kadi}`;
