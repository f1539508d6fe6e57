import type { Sayi } from '../../../api/kayit/degerler';
import type { KutuphaneciIstegi } from '../../../api/kayit/kutuphaneciIstegi';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetNavParam } from '../../../nav/page/useGetNavParam';
import { TekKayitSayfasi } from '../TekKayitSayfasi';
import { Istek } from './Istek';

/** One request on a page of its own. */
export function IstekDetaySayfasi() {
  const ek = useEkMetin();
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
