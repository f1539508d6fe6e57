import type { Okur } from '../records/okur';
import { okurDefaultBolum } from './routes/routerDefaultParams';
import type { YolParams } from './routes/YolParams';

export function okurLinkParametreleri(okur?: Partial<Okur>, params?: YolParams | null) {
  const bolum = params?.bolum;
  const sayfa = bolum && bolum !== okurDefaultBolum ? '[id]/[bolum]' : '[id]';
  return [sayfa, { id: okur?.kadi, ...params }] as const;
}
