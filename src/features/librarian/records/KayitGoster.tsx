import type { Sayi } from '../../../api/kayit/degerler';
import { useGetNavParam } from '../../../nav/page/useGetNavParam';
import { KayitDetaySayfasi } from './KayitDetaySayfasi';

export function KayitGoster({ id }: { id?: Sayi }) {
  const param = useGetNavParam();
  return <KayitDetaySayfasi id={id || param<Sayi>('kayitId', 0)} />;
}
