import type { ReactNode } from 'react';
import {
  Pressable,
  type RefreshControlProps,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';

type Props = RefreshControlProps & { children?: ReactNode; style?: StyleProp<ViewStyle> };

const dugme: ViewStyle = {
  position: 'absolute',
  top: 1,
  right: 1,
  width: 18,
  height: 18,
  borderRadius: 9,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(127,127,127,0.25)',
};

// The browser's scroll view gives its own style to both: a list that grows upwards would be turned round twice.
const donmeyen: ViewStyle = { transform: 'none' };

/** A mouse cannot pull a list down: a small button does what the pull does. */
export function YenilemeDenetimi({ children, style, onRefresh, refreshing }: Props) {
  return (
    <View style={[style, donmeyen]}>
      {children}
      <Pressable testID="yenile" accessibilityLabel="refresh" style={dugme} onPress={onRefresh}>
        <Text style={{ fontSize: 11, color: '#888' }}>{refreshing ? '…' : '↻'}</Text>
      </Pressable>
    </View>
  );
}
