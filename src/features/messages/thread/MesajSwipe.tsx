import { type ReactNode, useRef } from 'react';
import ReanimatedSwipeable, {
  type SwipeableMethods,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { IkonCevapla } from '../../../ui/icon/ikonlar';
import { titret } from '../../../ui/titret';

const GEN = 50;

type Props = { children: ReactNode; solMu: boolean; disabled: boolean; onYanitla: () => void };

function YanitIkonu({ kayma, solMu }: { kayma: SharedValue<number>; solMu: boolean }) {
  const stil = useAnimatedStyle(() => ({
    width: GEN,
    height: GEN,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    transform: [{ translateX: kayma.value + (solMu ? -GEN : GEN) }],
  }));
  return (
    <Animated.View style={stil}>
      <IkonCevapla fontSize={20} silik />
    </Animated.View>
  );
}

/** A message swiped to the middle of the screen is answered. */
export function MesajSwipe({ children, solMu, disabled, onYanitla }: Props) {
  const ref = useRef<SwipeableMethods>(null);
  if (disabled) return children;
  const ikon = (_oran: SharedValue<number>, kayma: SharedValue<number>) => (
    <YanitIkonu kayma={kayma} solMu={solMu} />
  );
  return (
    <ReanimatedSwipeable
      ref={ref}
      friction={2}
      overshootFriction={2}
      overshootLeft={false}
      overshootRight={false}
      enableTrackpadTwoFingerGesture={false}
      renderLeftActions={solMu ? ikon : undefined}
      renderRightActions={solMu ? undefined : ikon}
      onSwipeableOpen={() => {
        onYanitla();
        ref.current?.close();
        titret('dokunma');
      }}
    >
      {children}
    </ReanimatedSwipeable>
  );
}
