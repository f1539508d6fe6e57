import { type Istek, tamAdres } from '../istek';
import { okurlar } from '../readers/okurlar';

/** Those of some readers whom the member may know: a visitor knows nobody. */
export const tanidiklar = (istek: Istek, ...kadilar: string[]) =>
  okurlar()
    .filter(({ kadi }) => istek.uye && kadi !== istek.uye.kadi && kadilar.includes(kadi))
    .map((okur) => ({ adi: okur.adi.split(' ')[0], resim: tamAdres(istek, okur.resim) }));
