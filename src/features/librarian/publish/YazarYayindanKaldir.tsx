/*
 * Frames the take-down form with a title bar. The author comes from the navigation parameter or
 * the prop; the kind 'yazarlar' also makes the form show its switch for books.
 */
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Yazar } from '../../../records/yazar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { IcerikYayindanKaldir } from './IcerikYayindanKaldir';

/** Takes an author out of publication. */
export function YazarYayindanKaldir(props: { yazar?: Yazar }) {
  const yazar = useGetNavParam()('yazar', props.yazar);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik="Yazar Yayından Kaldır" />
      <IcerikYayindanKaldir turu="yazarlar" kayit={yazar} />
    </Kap>
  );
}
