import { nu } from '../../../base/nu';
import type { Hikaye } from '../../../records/hikaye';

type Sayilar = Pick<Hikaye, 'sayiBolum' | 'kalanBolumSayisi' | 'yeniBolumSayisi'>;

/** How much of a story the member has read, and how much of it is new, in percent. */
export function okumaPaylari({ sayiBolum, kalanBolumSayisi, yeniBolumSayisi }: Sayilar) {
  const toplam = nu(sayiBolum);
  const kalan = nu(kalanBolumSayisi);
  const yeni = nu(yeniBolumSayisi);
  if (toplam <= 0) return { kalan, yeni, okunan: 0, yeniler: 0 };
  return {
    kalan,
    yeni,
    okunan: kalan <= 0 ? 100 : ((toplam - kalan) / toplam) * 100,
    yeniler: (yeni / toplam) * 100,
  };
}
