/*
 * Draws a pressable pill in a fixed row across the whole width, held to the top or the bottom of
 * the screen. The row lets touches through beside the pill, so what lies under it can still be
 * pressed.
 */
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import { IkonArrowUp } from '../icon/ikonlar';
import type { IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

type Props = {
  onPress?: BasmaEylemi;
  baslik?: string;
  Ikon?: IkonTuru;
  top?: number;
  isBottom?: boolean;
  /**
   * Counts only with isBottom; 20 here puts the row 30 from the bottom.
   */
  bottomSpace?: number;
};

const PAY = 10;

/** A pill that floats over a list. */
export function ScrollButton({
  onPress,
  baslik,
  Ikon = IkonArrowUp,
  top,
  isBottom = false,
  bottomSpace = 0,
}: Props) {
  // A top of 50 becomes 60; 0 counts as not given and leaves the place to the class alone.
  const ust = top ? { top: top + PAY } : undefined;
  return (
    <Kap
      className={`z-index-menu-ust-2 fixed flex-row left w-full flex-center ${isBottom ? 'bottom' : 'top'} mt-3 pointer-events-box-none`}
      style2={isBottom ? { bottom: PAY + bottomSpace } : ust}
    >
      <Dugme
        className="bg-mavi active:opacity-50__i hover:opacity-75 items-center gap-3 rounded-full shadow-2xl flex-center ph-4 pv-1_5 flex-row"
        onPress={onPress}
      >
        <Ikon color="beyaz-gunduz" fontSize={14} />
        <Yazi fb fontSize={14} className="text-beyaz-gunduz letter-wide">
          {baslik}
        </Yazi>
      </Dugme>
    </Kap>
  );
}
