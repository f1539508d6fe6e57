/*
 * Wraps a short bold text in a button. Without onPress the button is marked noPress, so the same
 * component can serve as a plain label.
 */
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { Yazi } from '../../../ui/Yazi';

/**
 * active turns the text red; otherwise disabled picks the fainter of two greys.
 */
type Props = { title: string; active?: boolean; disabled?: boolean; onPress?: BasmaEylemi };

/** A small word under a comment. */
export const YorumAltButon = ({ title, active, disabled, onPress }: Props) => (
  <Dugme
    className="h-9 justify-center active:opacity-50"
    onPress={onPress}
    noPress={!onPress}
    disabled={disabled}
    hitSlop={6}
  >
    <Yazi fb fontSize={12} activeKirmizi={active} silik={!active && !disabled} silikV2={disabled}>
      {title}
    </Yazi>
  </Dugme>
);
