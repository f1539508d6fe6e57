import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { StilSonucu } from '../../style/stilMotoru';

/** The box around an icon's drawing; nothing when its classes hide it. */
export function IkonKutusu({ stil, children }: { stil: StilSonucu; children: ReactNode }) {
  if (stil.hidden) return null;
  return (
    <View style={stil.duz as StyleProp<ViewStyle>} pointerEvents={stil.pointerEvents}>
      {children}
    </View>
  );
}
