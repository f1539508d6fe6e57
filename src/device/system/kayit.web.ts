import type { PushVerisi } from './pushTuru';

type Cagri = { servis: string; islem: string; degerler: unknown[] };

type OnizlemeCihazi = {
  cagrilar: Cagri[];
  /** Hands an address to the app, as the phone does with a link of the site. */
  link?: (adres: string) => void;
  /** A tap on a notification of the service. */
  bildirim?: (veri: PushVerisi) => void;
};

declare global {
  interface Window {
    __device?: OnizlemeCihazi;
  }
}

export const onizlemeCihazi: OnizlemeCihazi = { cagrilar: [] };
window.__device = onizlemeCihazi;

export function kaydet(servis: string, islem: string, ...degerler: unknown[]) {
  onizlemeCihazi.cagrilar.push({ servis, islem, degerler });
  // A preview may stay open for hours.
  if (onizlemeCihazi.cagrilar.length > 2000) onizlemeCihazi.cagrilar.splice(0, 1000);
}
