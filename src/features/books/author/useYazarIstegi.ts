/*
 * Builds the request for an author's page from the route parameters and the search box. The
 * address gives the author, section and order, with defaults filled in, and useBolumAramasi gives
 * the text to search for; whatever else that hook returns goes to the caller beside the request.
 */
import { metni } from '../../../base/metni';
import { useDerinSabit } from '../../../base/useDerinSabit';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import {
  getYazarDefaultSiralama,
  yazarDefaultBolum,
} from '../../../links/routes/varsayilanSiralamalar';
import { useBolumAramasi } from '../page/useBolumAramasi';

export type YazarCekIstegi = {
  seo_adi: string;
  bolum: string;
  /** Absent where a section has no order. */
  s?: string;
  q: string;
};

type Params = Partial<Record<'seo_adi' | 'bolum' | 's' | 'q', string>>;

/** What the page asks for, from its address and its search box. */
export function useYazarIstegi() {
  const params = useGetParamsV2<Params>('yazar/[seo_adi]');
  const adresQ = metni(params.q);
  const bolum = params.bolum || yazarDefaultBolum;
  // The default order depends on the section, so bolum has to be settled first. A falsy order
  // leaves s out of the request altogether.
  const s = params.s || getYazarDefaultSiralama(bolum);
  const { q, ...arama } = useBolumAramasi(bolum, s, adresQ);
  const yeni: YazarCekIstegi = {
    seo_adi: metni(params.seo_adi),
    bolum,
    ...(s && { s }),
    q,
  };
  const [istek = yeni] = useDerinSabit([yeni]) as [YazarCekIstegi];
  return { istek, adresQ, ...arama };
}
