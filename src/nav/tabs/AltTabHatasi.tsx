/*
 * Shows a short message with a retry button in place of the bar; the press goes through
 * useTazeDene, which is given the boundary's redraw function and reports whether the attempt is
 * still running.
 */
import { useTazeDene } from '../../api/useTazeDene';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../../ui/button/Buton';
import type { YerineProps } from '../../ui/HataSiniri';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

/** In the place of a tab bar that could not be drawn. */
export function AltTabHatasi({ yenidenCiz }: YerineProps) {
  const { mesajYaz } = useCeviri('ortak');
  const [suruyorMu, tazeDene] = useTazeDene(yenidenCiz);
  return (
    <Kap className="bg-ana pb-safe border-t border-cizgi">
      <Kap className="flex-row flex-center gap-2 min-h-12 ph-4">
        <Yazi fontSize={14}>{mesajYaz.baslik}</Yazi>
        <Buton variant="text" onPress={tazeDene} loading={suruyorMu}>
          {mesajYaz.buton}
        </Buton>
      </Kap>
    </Kap>
  );
}
