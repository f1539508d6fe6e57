/*
 * Puts the level page on a screen whose top menu stays in place, since only the content below it
 * sits inside the scroll.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Scroll } from '../../../ui/Scroll';
import { SikiOkurluk } from './SikiOkurluk';

/** The page of a reader's level. */
export function SikiOkurlukNative() {
  const { sikiOkurluk } = useCeviri('okurlar');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={sikiOkurluk} />
      <Scroll className="flex-1">
        <SikiOkurluk />
      </Scroll>
    </Kap>
  );
}
