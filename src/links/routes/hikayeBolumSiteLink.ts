import { siteUrl } from '../../base/config/adresler';
import type { HikayeBolum } from '../../records/hikaye';
import { seoId } from './seoId';

/** The public address of a chapter. */
export const hikayeBolumSiteLink = (bolum: Partial<HikayeBolum>) =>
  `${siteUrl}/hikaye/${seoId(bolum.hikaye ?? {})}/${seoId(bolum)}`;
