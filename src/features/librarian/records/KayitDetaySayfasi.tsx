/*
 * Gives the general one-record page its title, request path, field name and a function that draws
 * the record as a row. The prop's id wins over the navigation parameter, and 0 stands in when both
 * are absent.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Sayi } from '../../../records/degerler';
import type { DegisiklikKaydi } from '../../../records/degisiklikKaydi';
import { TekKayitSayfasi } from '../TekKayitSayfasi';
import { Kayit } from './Kayit';

/** One change on a page of its own. */
export function KayitDetaySayfasi({ id }: { id?: Sayi }) {
  const ek = useEkMetin();
  const param = useGetNavParam();
  return (
    <TekKayitSayfasi<DegisiklikKaydi>
      baslik={ek('degisiklikKaydi')}
      url="kutuphanecilik/kayit"
      id={id || param<Sayi>('id', 0)}
      alan="kayit"
      ciz={(kayit) => <Kayit item={kayit} />}
    />
  );
}
