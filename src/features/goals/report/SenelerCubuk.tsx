/*
 * Draws a thin animated bar whose fill comes straight from yuzde, with no limits applied here.
 */
import Animated from 'react-native-reanimated';
import { Kap } from '../../../ui/Kap';
import { useAnimasyonluCubuk } from './useAnimasyonluCubuk';

/** A year's share of the best one. */
export function SenelerCubuk({ yuzde, delayMs = 0 }: { yuzde: number; delayMs?: number }) {
  const en = useAnimasyonluCubuk(yuzde, delayMs);
  // Exactly 70 is still grey here, while RaporCubuk already turns green at 70.
  const backgroundColor = yuzde > 70 ? '#22c55e' : '#94a3b8';
  return (
    <Kap className="w-full h-2 rounded-full overflow-hidden bg-text-silik-v3">
      <Animated.View style={[{ height: '100%', borderRadius: 16, backgroundColor }, en]} />
    </Kap>
  );
}
