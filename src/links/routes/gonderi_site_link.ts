import { siteUrl } from '../../base/config/adresler';
import type { Sayi } from '../../records/degerler';

/** The public address of a post, for copying and sharing. */
export const gonderi_site_link = ({ gonderiId }: { gonderiId?: Sayi }) =>
  `${siteUrl}/gonderi/${gonderiId ?? ''}`;
