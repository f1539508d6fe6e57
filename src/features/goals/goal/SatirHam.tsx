/*
 * Lays out a dimmed icon and a dimmed text in one row, where the text may shrink so that a long
 * one stays beside its icon.
 */
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

type Props = { Ikon: IkonTuru; ikonFontSize?: number; children: string; className?: string };

/** One figure of a goal. */
export const SatirHam = ({ Ikon, ikonFontSize = 24, children, className = '' }: Props) => (
  <Kap className={`flex-row items-center gap-1_5 ${className}`}>
    <Ikon silik fontSize={ikonFontSize} fontSizeForHeight={18} />
    <Yazi silik fontSize={18} className="shrink-1">
      {children}
    </Yazi>
  </Kap>
);
