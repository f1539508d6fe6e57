import { SessizeAldgimKitaplar } from './follows/contents/SessizeAldgimKitaplar';
import { SessizeAldigimKonular } from './follows/contents/SessizeAldigimKonular';
import { SessizeAldigimYazarlar } from './follows/contents/SessizeAldigimYazarlar';
import { TakipEttigimKitaplar } from './follows/contents/TakipEttigimKitaplar';
import { TakipEttigimKonular } from './follows/contents/TakipEttigimKonular';
import { TakipEttigimYazarlar } from './follows/contents/TakipEttigimYazarlar';
import { Engellediklerim } from './follows/readers/Engellediklerim';
import { SessizeAldiklarim } from './follows/readers/SessizeAldiklarim';
import { SikiOkurluk } from './level/SikiOkurluk';

/** What the settings show of this feature. */
export const okurAyarlari = {
  Engellediklerim,
  SessizeAldgimKitaplar,
  SessizeAldigimKonular,
  SessizeAldigimYazarlar,
  SessizeAldiklarim,
  SikiOkurluk,
  TakipEttigimKitaplar,
  TakipEttigimKonular,
  TakipEttigimYazarlar,
};
