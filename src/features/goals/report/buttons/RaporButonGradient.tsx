/*
 * Fixes the report button's colours; renkler comes after the spread props, so it wins over them.
 */
import { memo } from 'react';
import { GradientButon, type GradientButonProps } from './GradientButon';

const renkler = { gece: ['#FF8A5B', '#FF4081'], gunduz: ['#FF6B35', '#E91E63'] } as const;

export const RaporButonGradient = memo((props: GradientButonProps) => (
  <GradientButon {...props} renkler={renkler} />
));
