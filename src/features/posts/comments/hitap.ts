import type { Okur } from '../../../api/kayit/okur';
import { kadiYazisi } from '../../../base/kadiYazisi';

/** How a reply begins that answers a reader. */
export function hitap({ kadi }: Partial<Okur>) {
  const ad = kadiYazisi(kadi);
  return ad && `${ad} `;
}
