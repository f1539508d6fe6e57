import { useState } from 'react';
import type { Animated } from 'react-native';
import { Kap } from '../../../ui/Kap';

/** The strip over a chapter that fills while it is read. */
export function OkumaSeridi({ cubuk }: { cubuk: Animated.Value }) {
  const [stil] = useState(() => ({
    width: cubuk.interpolate({
      inputRange: [1, 100],
      outputRange: ['1%', '100%'],
      extrapolate: 'clamp',
    }),
  }));
  return (
    <Kap className="w-full bg-button-selected">
      <Kap nativeAnimatedView className="h-1 bg-turuncu" style2={stil} />
    </Kap>
  );
}
