/*
 * Stacks one full-size linear gradient per requested side or corner beneath the children. A
 * direction prop says how far its fade reaches, in percent, and the matching Op prop how strong it
 * is; both scale one shared curve of alphas and stops. The tint is black or white by variant, and
 * a variant that is neither follows the theme.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useMevcutTema } from '../style/temaContext';
import { useGetStyle } from '../style/useGetStyle';

/**
 * Start x, start y, end x, end y as fractions of the box; a fade is strongest at the side it is
 * named after.
 */
const yonler = {
  left: [0, 0.5, 1, 0.5],
  right: [1, 0.5, 0, 0.5],
  top: [0.5, 0, 0.5, 1],
  bottom: [0.5, 1, 0.5, 0],
  bottomRight: [1, 1, 0, 0],
  bottomLeft: [0, 1, 1, 0],
  topRight: [1, 0, 0, 1],
  topLeft: [0, 0, 1, 1],
} as const;
const adlar = Object.keys(yonler) as (keyof typeof yonler)[];
/**
 * Six strengths for seven stops: the 'transparent' appended below fills the last one, which keeps
 * colors and locations equally long.
 */
const gucler = [1, 0.7, 0.45, 0.25, 0.12, 0.05] as const;
const duraklar = [0, 0.166, 0.333, 0.5, 0.666, 0.833, 1] as const;

type Yon = keyof typeof yonler;
type Props = { [Y in Yon]?: number } & { [Y in `${Yon}Op`]?: number } & {
  op?: number;
  variant?: string;
  className?: string;
  children?: ReactNode;
};

/** Soft fades from edges and corners, which keep what lies over a picture readable. */
export function GradientOverlay({ variant = 'siyah', op, className = '', children, ...p }: Props) {
  const geceMi = useMevcutTema() === 'gece';
  const { style, hidden, pointerEvents } = useGetStyle({ classlar: className });
  if (hidden) return null;
  const beyazMi = variant === 'beyaz' || (variant !== 'siyah' && geceMi);
  const renk = beyazMi ? '255,255,255' : '0,0,0';
  const fades = adlar.flatMap((ad) => {
    const yuzde = p[ad];
    if (yuzde === undefined) return [];
    const guc = p[`${ad}Op`] ?? op ?? (beyazMi ? 0.15 : 0.7);
    const [x1, y1, x2, y2] = yonler[ad];
    const [ilk, ikinci, ...kalan] = gucler.map((g) => `rgba(${renk},${guc * g})`);
    // With left at 40 the stops run from 0 to 0.4, and the rest stays transparent.
    const [d1, d2, ...dKalan] = duraklar.map((d) => (yuzde / 100) * d);
    return (
      <LinearGradient
        key={ad}
        colors={[ilk ?? 'transparent', ikinci ?? 'transparent', ...kalan, 'transparent']}
        locations={[d1 ?? 0, d2 ?? 0, ...dKalan]}
        start={{ x: x1, y: y1 }}
        end={{ x: x2, y: y2 }}
        style={StyleSheet.absoluteFill}
      />
    );
  });
  return (
    <View style={style as StyleProp<ViewStyle>} pointerEvents={pointerEvents}>
      {fades}
      {children}
    </View>
  );
}
