import type { Sayi } from '../../../records/degerler';

export type Yildiz = 'tam' | 'yarim' | 'bos';

/** Five stars for a rating: 7 of 10 is three and a half. */
export function yildizlar(puan: Sayi, max: Sayi = 10): Yildiz[] {
  const enCok = Math.round(Number(max)) || 10;
  const alinan = Math.max(0, Math.round(Math.min(Number(puan) || 0, enCok)));
  const dolu = (alinan / enCok) * 5;
  return [1, 2, 3, 4, 5].map((sira) => {
    if (sira <= dolu) return 'tam';
    return sira - dolu < 1 ? 'yarim' : 'bos';
  });
}
