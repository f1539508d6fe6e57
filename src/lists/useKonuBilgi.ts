import { nu } from '../base/nu';
import { useCeviri } from '../lang/useCeviri';
import type { Konu } from '../records/konu';

/** How many follow a topic and how much is new in it. */
export function useKonuBilgi(konu?: Partial<Konu> | null, noYeni = false): string {
  const { konuBilgi } = useCeviri('konular');
  const { numberToWords } = useCeviri('ortak');
  if (!nu(konu?.id)) return '';
  const uyeler = konuBilgi.uye(numberToWords(nu(konu?.uyeSayisi)));
  const yeniler = nu(konu?.gundemSayisi);
  if (!yeniler || noYeni) return uyeler;
  return `${uyeler}${konuBilgi.ayirac}${konuBilgi.yeniGonderi(numberToWords(yeniler))}`;
}
