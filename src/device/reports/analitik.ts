import { ayarlar } from '../../base/config/ayarlar';
import type { Analitik } from './analitikTuru';
import { gonder } from './gonder';

const ozellikler: Record<string, string> = {};

/** Named events for the outside analytics service. Without an address in the settings nothing leaves the phone. */
export const analitik: Analitik = {
  olay: (ad, degerler) => {
    if (ayarlar.analitikUrl) gonder(ayarlar.analitikUrl, { ad, degerler, ozellikler });
  },
  kullaniciOzelligi: (ad, deger) => {
    ozellikler[ad] = deger;
  },
};
