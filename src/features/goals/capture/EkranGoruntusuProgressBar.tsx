/*
 * Draws a row of equal segments over the top of the pages, one for each page, with the current one
 * highlighted.
 */
import { memo } from 'react';
import { Kap } from '../../../ui/Kap';

type Props = { toplamSayfa: number; aktivSayfa: number };

function EkranGoruntusuProgressBarHam({ toplamSayfa, aktivSayfa }: Props) {
  // A single page needs no bar. With three pages and aktivSayfa 1, the middle segment lights up.
  if (toplamSayfa < 2) return null;
  return (
    <Kap className="absolute top-safe left-2 right-2 flex-row gap-1 z-index-ultra pointer-events-none">
      {Array.from({ length: toplamSayfa }, (_, sira) => (
        <Kap
          // biome-ignore lint/suspicious/noArrayIndexKey: a segment is its place
          key={sira}
          className={`flex-1 h-1 rounded-full ${sira === aktivSayfa ? 'bg-beyaz' : 'bg-cizgi'}`}
        />
      ))}
    </Kap>
  );
}

/** Which of the pages is seen. */
export const EkranGoruntusuProgressBar = memo(EkranGoruntusuProgressBarHam);
