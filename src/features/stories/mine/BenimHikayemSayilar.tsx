/*
 * Writes up to two counts of a story in a row and leaves out a count of zero.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayemItem } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** How many chapters are published, and how many wait. */
export function BenimHikayemSayilar({ item }: { item: Partial<HikayemItem> }) {
  const { bolum, taslak } = useCeviri('bolumler').benimHikayemSayilar;
  const { sayiBolum = 0, sayiTaslak = 0 } = item;
  // Without this return an empty row would remain and still take up a gap in the parent's column.
  // With 3 chapters and 0 drafts only the first text is drawn.
  if (!nu(sayiBolum) && !nu(sayiTaslak)) return null;
  return (
    <Kap className="flex-row flex-wrap gap-3">
      {!!nu(sayiBolum) && (
        <Yazi fm fontSize={14}>
          {bolum(sayiBolum)}
        </Yazi>
      )}
      {!!nu(sayiTaslak) && (
        <Yazi fm fontSize={14}>
          {taslak(sayiTaslak)}
        </Yazi>
      )}
    </Kap>
  );
}
