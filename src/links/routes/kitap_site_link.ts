import { siteUrl } from '../../base/config/adresler';
import type { Kitap } from '../../records/kitap';
import { seoId } from './seoId';

type KitapAdresi = {
  kitap?: Partial<Kitap>;
  alisveris?: boolean;
  alintilar?: boolean;
  incelemeler?: boolean;
};

/** The public address of a book, for copying, sharing and QR codes. */
export function kitap_site_link({ kitap, alisveris, alintilar, incelemeler }: KitapAdresi) {
  if (!kitap?.seo_adi || !kitap.id) return siteUrl;
  const bolum =
    (alisveris && '/fiyatlar') ||
    (alintilar && '/alintilar') ||
    (incelemeler && '/incelemeler') ||
    '';
  return `${siteUrl}/kitap/${seoId(kitap)}${bolum}`;
}
