/*
 * Frames the take-down form with a title bar. The book comes from the navigation parameter or the
 * prop; the kind fixed here, 'kitaplar', becomes part of the request paths.
 */
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Kitap } from '../../../records/kitap';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { IcerikYayindanKaldir } from './IcerikYayindanKaldir';

/** Takes a book out of publication. */
export function KitapYayindanKaldir(props: { kitap?: Kitap }) {
  const kitap = useGetNavParam()('kitap', props.kitap);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik="Kitap Yayından Kaldır" />
      <IcerikYayindanKaldir turu="kitaplar" kayit={kitap} />
    </Kap>
  );
}
