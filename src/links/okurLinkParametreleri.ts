import type { Okur } from '../records/okur';
import { okurDefaultBolum } from './routes/routerDefaultParams';
import type { YolParams } from './routes/YolParams';

export function okurLinkParametreleri(okur?: Partial<Okur>, params?: YolParams | null) {
  const bolum = params?.bolum;
  const sayfa = bolum && bolum !== okurDefaultBolum ? '[id]/[bolum]' : '[id]';
  // An open profile keeps its own name until its reader has come.
  return [sayfa, { ...(okur?.kadi && { id: okur.kadi }), ...params }] as const;
}
