/*
 * Builds the title and the press of a button that toggles whether a story is finished. A press
 * sends at once through `useHikayemIstegi`, with no question first.
 */
import { nu } from '../../../base/nu';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { HikayemItem } from '../../../records/hikaye';
import { type HikayeDegisti, useHikayemIstegi } from './useHikayemIstegi';

type Istek = { item: Partial<HikayemItem>; onHikayeDegisti?: HikayeDegisti };

/** Marks a story as finished, or as going on. */
export function useHikayeFinalAyarla({ item, onHikayeDegisti }: Istek) {
  const { loading, gonder, mesgulMu } = useHikayemIstegi(
    'hikayeler/finalAyarla',
    item.id,
    onHikayeDegisti,
  );
  const ek = useEkMetin();
  // Whatever `nu` does not turn into 1 counts as unfinished; the button then offers to finish and
  // sends 1.
  const bitirMi = nu(item.isFinal) !== 1;
  return {
    title: ek(bitirMi ? 'tamamlandiIsaretle' : 'devamEdiyorIsaretle'),
    onPress: () => {
      if (!mesgulMu()) void gonder({ isBitir: bitirMi ? 1 : 0 });
    },
    loading,
  };
}
