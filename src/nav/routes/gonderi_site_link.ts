import type { Sayi } from '../../api/kayit/degerler';
import { siteUrl } from '../../base/config/adresler';

/** The public address of a post, for copying and sharing. */
export const gonderi_site_link = ({ gonderiId }: { gonderiId?: Sayi }) =>
  `${siteUrl}/gonderi/${gonderiId ?? ''}`;
