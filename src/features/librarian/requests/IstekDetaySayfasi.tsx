/*
 * Shows one request on a page of its own: takes its id from the navigation params and leaves
 * reading and framing to `TekKayitSayfasi`, which hands the record back to be drawn.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Sayi } from '../../../records/degerler';
import type { KutuphaneciIstegi } from '../../../records/kutuphaneciIstegi';
import { TekKayitSayfasi } from '../TekKayitSayfasi';
import { Istek } from './Istek';

/** One request on a page of its own. */
export function IstekDetaySayfasi() {
  const ek = useEkMetin();
  // `id` wins; `istekId`, the name `useLinkIstek` sends, is read only when `id` is falsy.
  const param = useGetNavParam();
  return (
    <TekKayitSayfasi<KutuphaneciIstegi>
      baslik={ek('istek')}
      url="kutuphanecilik/istek"
      id={param<Sayi>('id') || param<Sayi>('istekId', 0)}
      alan="istek"
      ciz={(istek) => <Istek item={istek} />}
    />
  );
}
