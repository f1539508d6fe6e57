import type { Sayi } from '../../../api/kayit/degerler';
import type { KutuphaneciIstegi } from '../../../api/kayit/kutuphaneciIstegi';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetNavParam } from '../../../nav/page/useGetNavParam';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useTekKayit } from '../useTekKayit';
import { Istek } from './Istek';

/** One request on a page of its own. */
export function IstekDetaySayfasi() {
  const baslik = useEkMetin()('istek');
  const param = useGetNavParam();
  const id = param<Sayi>('id') || param<Sayi>('istekId', 0);
  const { kayit, yukleniyor, yukle } = useTekKayit<KutuphaneciIstegi>(
    'kutuphanecilik/istek',
    id,
    'istek',
  );
  if (yukleniyor) return <SayfaYukleniyor />;
  if (!kayit) return <SayfaMesaj menuBaslik={baslik} mesajOnPress={() => void yukle()} />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={baslik} />
      <CrossContentBase>
        <Istek item={kayit} />
      </CrossContentBase>
    </Kap>
  );
}
