/*
 * Turns the topic page's address parameters into a complete request of strings.
 */
import { metni } from '../../../base/metni';
import { useDerinSabit } from '../../../base/useDerinSabit';
import { useGetParamsV2 } from '../../../nav/page/useGetParamsV2';
import {
  konularDefaultBolum,
  konularDefaultSiralama,
} from '../../../nav/routes/routerDefaultParams';

type Istek = Record<'seo_adi' | 'bolum' | 's' | 'q' | 'uye', string>;

/** What a topic's page asks for, from its address. */
export function useKonuIstegi() {
  const params = useGetParamsV2<Partial<Istek>>('konu/[seo_adi]');
  // Empty section and order fall back to their defaults, while an empty search or reader stays
  // empty, meaning no filter.
  const yeni: Istek = {
    seo_adi: metni(params.seo_adi),
    bolum: metni(params.bolum) || konularDefaultBolum,
    s: metni(params.s) || konularDefaultSiralama,
    q: metni(params.q),
    uye: metni(params.uye),
  };
  const [istek = yeni] = useDerinSabit([yeni]) as [Istek];
  return istek;
}
