import type { Sayi } from '../../../api/kayit/degerler';
import type { DegisiklikKaydi } from '../../../api/kayit/degisiklikKaydi';
import { useGetNavParam } from '../../../nav/page/useGetNavParam';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useTekKayit } from '../useTekKayit';
import { Kayit } from './Kayit';

const baslik = 'Kayıt';

/** One change on a page of its own. */
export function KayitDetaySayfasi({ id }: { id?: Sayi }) {
  const param = useGetNavParam();
  const { kayit, yukleniyor, yukle } = useTekKayit<DegisiklikKaydi>(
    'kutuphanecilik/kayit',
    id || param<Sayi>('id', 0),
    'kayit',
  );
  if (yukleniyor) return <SayfaYukleniyor />;
  if (!kayit) return <SayfaMesaj menuBaslik={baslik} mesajOnPress={() => void yukle()} />;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={baslik} />
      <CrossContentBase>
        <Kayit item={kayit} />
      </CrossContentBase>
    </Kap>
  );
}
