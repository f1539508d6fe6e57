/*
 * Shows one change record, by the prop's id or else the parameter `kayitId`, with 0 for neither.
 */
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Sayi } from '../../../records/degerler';
import { KayitDetaySayfasi } from './KayitDetaySayfasi';

export function KayitGoster({ id }: { id?: Sayi }) {
  const param = useGetNavParam();
  return <KayitDetaySayfasi id={id || param<Sayi>('kayitId', 0)} />;
}
