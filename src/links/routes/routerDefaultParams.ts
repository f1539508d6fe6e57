/*
 * Maps page names to their default params. Both topic pages point at the same object, so a change
 * made through one shows in the other.
 */
import type { YolParams } from './YolParams';

export const okurDefaultBolum = '';
export const kaydedilenlerDefaultBolum = 'kesfet';
export const konularDefaultBolum = 'gonderiler';
export const konularDefaultSiralama = 'size-ozel';

const konu: YolParams = { bolum: konularDefaultBolum, s: konularDefaultSiralama, q: '' };

export const routerDefaultParams = new Map<string, YolParams>([
  ['[id]', { bolum: okurDefaultBolum }],
  ['konu/[seo_adi]', konu],
  ['konu/[seo_adi]/[bolum]', konu],
]);
