/*
 * Builds the title and description of post pages: the returned function adds ceviri and its kod to
 * the request and hands it to bolumSeo.
 */
import { useCeviri } from '../../lang/useCeviri';
import { bolumSeo, type SeoIstegi, type SeoSonucu } from './bolumSeo';
import { useAppBilgi } from './useAppBilgi';

export function useGetGonderilerSeo() {
  const ceviri = useCeviri('seo');
  const { kesfet } = useCeviri('ortak');
  const { bilgi } = useAppBilgi();
  const metinler = {
    ...ceviri.seoMetinleri.gonderiler,
    // Stands after the spread, so it replaces a default found there.
    default: () => ({ title: kesfet, aciklama: bilgi }),
  };
  return (istek: Omit<SeoIstegi, 'ceviri' | 'dil'>): SeoSonucu =>
    bolumSeo({ ...istek, ceviri, dil: ceviri.kod }, ceviri.siralamalar.gonderiler, metinler);
}
