import { emptyObject } from '../base/emptyObject';
import { yaziKisalt } from '../ui/text/yaziKisalt';

/** Most cards draw nothing for a record that has no picture field, be it empty. */
export const resimAlaniYokMu = (kayit: unknown) => emptyObject(kayit, 'resim');

const EN_UZUN_AD = 30;
export const kisaAd = (adi?: string) => yaziKisalt(adi, EN_UZUN_AD);
