/*
 * Shows a row's metin in a padded box; the cast checks nothing at run time.
 */
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';
import type { ListeSatiri } from './listeTurleri';

export const AkisAciklama = ({ veri }: { veri: ListeSatiri }) => (
  <Kap className="bg-ana p-5">
    <Yazi>{veri.metin as string}</Yazi>
  </Kap>
);
