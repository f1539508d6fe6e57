/*
 * Fixes the photo button's colours; renkler comes after the spread props, so it wins over them.
 */
import { memo } from 'react';
import { GradientButon, type GradientButonProps } from './GradientButon';

const renkler = { gece: ['#7F8CFF', '#9B6DD6'], gunduz: ['#667EEA', '#764BA2'] } as const;

export const YillikFotoButonGradient = memo((props: GradientButonProps) => (
  <GradientButon {...props} renkler={renkler} />
));
