import { kadiYazisi } from '../../../base/kadiYazisi';
import type { Okur } from '../../../records/okur';

/** How a reply begins that answers a reader. */
export function hitap({ kadi }: Partial<Okur>) {
  const ad = kadiYazisi(kadi);
  return ad && `${ad} `;
}
