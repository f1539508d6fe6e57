/*
 * Draws one large figure as a bordered box, with the label on top and the icon beside the count
 * below it. The row's `seo` key picks the icon, and a missing count is shown as zero.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { IstatistikBasligi } from './IstatistikBasligi';
import type { GonderiIstatistikSatiri } from './istatistikKaydi';
import { useGonderiIstatistikIkon } from './useGonderiIstatistikIkon';

/**
 * In a wrapping row two boxes need 80% and fit, while three would need 120%; `grow-1` then shares
 * out the rest.
 */
const ikiSutun = { flexBasis: '40%' };

/** One of the large figures. */
export function IstatistikKutusu({ satir }: { satir: GonderiIstatistikSatiri }) {
  const { numberToWords } = useCeviri('ortak');
  const Ikon = useGonderiIstatistikIkon()(satir.seo);
  return (
    <Kap style2={ikiSutun} className="grow-1 border border-cizgi rounded-3 ph-3 pv-2_5 gap-1_5">
      <IstatistikBasligi satir={satir} fontSize={14} tekSatir />
      <Kap className="flex-row items-center gap-2">
        <Ikon fontSize={satir.seo === 'begen' ? 28 : 20} fontSizeForHeight={17} />
        <Yazi fm fontSize={17}>
          {numberToWords(satir.sayi ?? 0)}
        </Yazi>
      </Kap>
    </Kap>
  );
}
