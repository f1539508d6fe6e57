/*
 * Puts a heading over the summary table of a post's ads.
 */
import { emptyArray } from '../../base/emptyArray';
import { useCeviri } from '../../lang/useCeviri';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { type ReklamOzetSatiri, ReklamReklamlarOzetTablo } from './ReklamReklamlarOzetTablo';

/** How the ads of a post do, below its own figures. */
export function GonderiIstatistiklerReklamlar({ liste }: { liste?: ReklamOzetSatiri[] }) {
  const { reklamlar } = useCeviri('ortak');
  // With no list or an empty one the heading is left out too, so the table is mounted only when it
  // has rows.
  if (!liste || emptyArray(liste)) return null;
  return (
    <Kap>
      <Yazi fb fontSize={16} className="ph-4">
        {reklamlar}
      </Yazi>
      <ReklamReklamlarOzetTablo reklamlar={liste} />
    </Kap>
  );
}
