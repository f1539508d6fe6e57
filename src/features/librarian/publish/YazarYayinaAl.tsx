/*
 * Frames the putting-back form with a title bar. The author comes from the navigation parameter or
 * the prop, and the kind is fixed to 'yazarlar'.
 */
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Yazar } from '../../../records/yazar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { IcerikYayinaAl } from './IcerikYayinaAl';

/** Puts an author back. */
export function YazarYayinaAl(props: { yazar?: Yazar }) {
  const yazar = useGetNavParam()('yazar', props.yazar);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik="Yazar Yayına Al" />
      <IcerikYayinaAl turu="yazarlar" kayit={yazar} />
    </Kap>
  );
}
