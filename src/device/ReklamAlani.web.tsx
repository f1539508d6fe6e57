/*
 * Shows how much room an ad takes: a width of 320 and a height of 50 give a box of that size with
 * "320 × 50" written in it.
 */
import { Text, View, type ViewStyle } from 'react-native';
import type { ReklamAlaniProps } from './reklamAlaniTuru';

const kutu: ViewStyle = {
  marginVertical: 12,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(127,127,127,0.2)',
};

/** A grey box in the place of an ad. */
export const ReklamAlani = ({ width, height }: ReklamAlaniProps) => (
  <View style={[kutu, { width, height }]}>
    <Text style={{ fontSize: 12, color: '#888' }}>{`${width} × ${height}`}</Text>
  </View>
);
