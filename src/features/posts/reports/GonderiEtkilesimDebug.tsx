/*
 * Draws three small counters for one post from GonderiOverlay, and draws them again when the
 * stored counts change.
 */
import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { GonderiOverlay } from './GonderiOverlay';

const sayaclar = [
  ['S', 'stats'],
  ['G', 'gorme'],
  ['O', 'okuma'],
] as const;

/** How often this run has reported a post as counted, seen and read. */
export function GonderiEtkilesimDebug({ id }: { id: Sayi }) {
  const stats = GonderiOverlay.useField(id, 'gosterimStats');
  return (
    <Kap className="flex-row bg-ana">
      {sayaclar.map(([harf, alan]) => {
        // A count of zero or none leaves the letter alone: one stats and two okuma show as S1, G
        // and O2.
        const sayi = nu(stats?.[alan]);
        return <Yazi key={alan} fontSize={10} silik={!sayi}>{` ${harf}${sayi || ''} `}</Yazi>;
      })}
    </Kap>
  );
}
