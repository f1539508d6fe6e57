import { nu } from '../../../../base/nu';

const EN_AZ = 30;

/** How much of the bar is filled: enough to be seen once a book is begun. */
export function okumaCubugu(okunan: string | number | undefined) {
  const sayi = nu(okunan);
  const yuzde = sayi > 0 ? Math.min(Math.max(sayi, EN_AZ), 100) : 0;
  return { yuzde, yarisiOkunduMu: yuzde >= 50 };
}
