import type { Okur } from '../readers/okur';
import { okurDefaultBolum } from './routerDefaultParams';
import type { YolParams } from './YolParams';

export function okurLinkParametreleri(okur?: Partial<Okur>, params?: YolParams | null) {
  const bolum = params?.bolum;
  const sayfa = bolum && bolum !== okurDefaultBolum ? '[id]/[bolum]' : '[id]';
  return [sayfa, { id: okur?.kadi, ...params }] as const;
}
