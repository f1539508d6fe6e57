/*
 * Gives the list of topics to discover a page of its own, under a top bar with a title.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { KonularKesfet } from './KonularKesfet';

export function KonularKesfetSayfasi() {
  const { konular } = useCeviri('ortak');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={konular} />
      <KonularKesfet />
    </Kap>
  );
}
