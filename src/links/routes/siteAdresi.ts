import { siteUrl } from '../../base/config/adresler';
import type { YolParams } from './YolParams';

/** An address of the site with the fields of the query that hold something. */
export function siteAdresi(yol: string, sorgu?: YolParams | null) {
  const parcalar = Object.entries(sorgu ?? {}).filter(([, deger]) => deger);
  const metin = parcalar.map(([ad, deger]) => `${ad}=${encodeURIComponent(String(deger))}`);
  return `${siteUrl}${yol}${metin.length ? '?' : ''}${metin.join('&')}`;
}

export type SiteLinkSecenekleri = {
  /** Change the params of the open screen instead. */
  withMevcutParam?: boolean;
  yeniSayfa?: boolean;
};
