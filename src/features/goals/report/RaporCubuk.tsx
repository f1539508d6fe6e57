/*
 * Turns a goal and a count of books read into a coloured bar with the percentage written below it.
 * The bar's fill is kept between 20 and 100 while the text shows the real share, so the two can
 * differ on purpose.
 */
import Animated from 'react-native-reanimated';
import { nu } from '../../../base/nu';
import { yuzdelik_hesapla } from '../../../base/yuzdelik_hesapla';
import { useCeviri } from '../../../lang/useCeviri';
import type { OkumaRaporuKaydi } from '../../../records/okumaRaporu';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { useAnimasyonluCubuk } from './useAnimasyonluCubuk';

/**
 * The least fill in percent, so that a bar stands out even at 0 books.
 */
const EN_AZ = 20;
/**
 * From 70 on, 70 included, the fill is green; below it is red.
 */
const YETERLI = 70;

type Veri = Pick<OkumaRaporuKaydi, 'hedefKitapSayisi' | 'okudu'>;

function Dolu({ yuzde }: { yuzde: number }) {
  const en = useAnimasyonluCubuk(yuzde, 200);
  const backgroundColor = yuzde >= YETERLI ? '#22c55e' : '#ef4444';
  return <Animated.View style={[{ height: '100%', borderRadius: 6, backgroundColor }, en]} />;
}

/** How much of the year's goal the member has reached. */
export function RaporCubuk({ veri, sade = false }: { veri: Veri; sade?: boolean }) {
  const { hedefe_ulasma_orani } = useCeviri('okumaHedefleri');
  const hedef = nu(veri.hedefKitapSayisi);
  // No goal means no bar, and the division by it is avoided.
  if (!hedef) return null;
  // With a goal of 50, 60 books give 120: the bar stops at 100 and the text says %120. A goal of 3
  // with 1 book gives %33, as the fraction is cut off.
  const oran = yuzdelik_hesapla(hedef, nu(veri.okudu)) || 0;
  return (
    <Kap className="w-full gap-1">
      <Kap className="w-full h-3 rounded-full overflow-hidden bg-siyah">
        <Dolu yuzde={Math.max(EN_AZ, Math.min(100, oran))} />
      </Kap>
      {!sade && (
        <Yazi tekSatir textCenter fontSize={13} className="font-lato letter-wide">
          {hedefe_ulasma_orani}
          <Yazi noTextClass color="kirmizi" fontSize={24} className="font-lato-bold">
            {` %${Math.trunc(oran)}`}
          </Yazi>
        </Yazi>
      )}
    </Kap>
  );
}
