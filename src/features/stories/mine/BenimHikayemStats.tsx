/*
 * Draws four numbers of a story, each beside its icon, from one table that also sets their order
 * on screen.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayemItem } from '../../../records/hikaye';
import { IkonMtGozBos, IkonMtYorumBos, IkonOkuyor, IkonYildizBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/**
 * Each entry holds a field of the record, its icon and the icon's size. "as const" keeps the field
 * names literal, so that item[alan] stays typed. A count that is missing is passed on as an empty
 * text, not as 0.
 */
const sayilar = [
  ['sayiGosterim', IkonMtGozBos, 18],
  ['sayiOkunma', IkonOkuyor, 16],
  ['sayiPuan', IkonYildizBos, 16],
  ['sayiYorum', IkonMtYorumBos, 16],
] as const;

/** Views, reads, rating and comments. */
export function BenimHikayemStats({ item }: { item: Partial<HikayemItem> }) {
  const { numberToWords } = useCeviri('ortak');
  return (
    <Kap className="flex-row flex-wrap gap-5">
      {sayilar.map(([alan, Ikon, fontSize]) => (
        <Kap key={alan} className="flex-row items-center gap-1">
          <Ikon fontSize={fontSize} />
          <Yazi fontSize={14}>{numberToWords(item[alan] ?? '')}</Yazi>
        </Kap>
      ))}
    </Kap>
  );
}
