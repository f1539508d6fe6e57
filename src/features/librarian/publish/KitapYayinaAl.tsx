/*
 * Frames the putting-back form with a title bar. The book comes from the navigation parameter or
 * the prop, and the kind is fixed to 'kitaplar'.
 */
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Kitap } from '../../../records/kitap';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { IcerikYayinaAl } from './IcerikYayinaAl';

/** Puts a book back. */
export function KitapYayinaAl(props: { kitap?: Kitap }) {
  const kitap = useGetNavParam()('kitap', props.kitap);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik="Kitap Yayına Al" />
      <IcerikYayinaAl turu="kitaplar" kayit={kitap} />
    </Kap>
  );
}
