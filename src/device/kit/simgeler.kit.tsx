/*
 * Draws each export of ikonlar with its name below, less the word Ikon: IkonMtKaydetBos reads
 * MtKaydetBos. A new icon appears by itself, but an export that is no component would break the
 * page.
 */
import * as ikonlar from '../../ui/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

export const baslik = 'Icons';

export default function Simgeler() {
  return (
    <Kap className="flex-row flex-wrap gap-2">
      {Object.entries(ikonlar).map(([ad, Ikon]) => (
        <Kap key={ad} className="w-20 items-center gap-1">
          <Ikon fontSize={24} />
          <Yazi silik tekSatir fontSize={10}>
            {ad.replace('Ikon', '')}
          </Yazi>
        </Kap>
      ))}
    </Kap>
  );
}
