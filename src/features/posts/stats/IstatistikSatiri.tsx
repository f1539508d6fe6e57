/*
 * Draws one figure as a full-width table row: icon, label, then the count at the far end. The
 * label part takes the free width, and a missing count is shown as zero.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { IstatistikBasligi } from './IstatistikBasligi';
import type { GonderiIstatistikSatiri } from './istatistikKaydi';
import { useGonderiIstatistikIkon } from './useGonderiIstatistikIkon';

/**
 * The caller decides about `zeminli`, since a row does not know its own position in the table.
 */
type Props = { satir: GonderiIstatistikSatiri; zeminli: boolean };

/** One figure in the striped table. */
export function IstatistikSatiri({ satir, zeminli }: Props) {
  const { numberToWords } = useCeviri('ortak');
  // The hook returns a lookup function, called here at once; an unknown key still yields an icon,
  // so `Ikon` can be rendered unchecked.
  const Ikon = useGonderiIstatistikIkon()(satir.seo);
  return (
    <Kap
      className={`w-full flex-row items-center gap-3 ph-4 pv-3 border-t border-cizgi ${zeminli ? 'bg-button-hover' : ''}`}
    >
      <Kap className="w-5 flex-center">
        <Ikon fontSize={satir.seo === 'begen' ? 18 : 16} fontSizeForHeight={15} />
      </Kap>
      <Kap className="flex-1 flex-row">
        <IstatistikBasligi satir={satir} fontSize={15} className="shrink-1" />
      </Kap>
      <Yazi fontSize={15}>{numberToWords(satir.sayi ?? 0)}</Yazi>
    </Kap>
  );
}
