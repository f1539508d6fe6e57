/*
 * Draws a post in the 'minimal' layout inside a rounded frame, which has a border unless noBorder
 * is set. The remaining props go straight to the card.
 */
import type { Gonderi as GonderiKaydi } from '../../../api/kayit/gonderi';
import { Kap } from '../../../ui/Kap';
import { Gonderi } from './Gonderi';
import { useGonderiStyle } from './useGonderiStyle';

type Props = {
  gonderi: GonderiKaydi;
  disabled?: boolean;
  noBorder?: boolean;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
};

/**
 * Goes on both the frame and the card inside it, so the two share one background.
 */
const ZEMIN = 'flex-center overflow-hidden bg-ana';

/** A post inside another one. */
export function GonderiMinimalBase({ gonderi, noBorder, ...p }: Props) {
  const { rounded } = useGonderiStyle();
  return (
    <Kap className={`${ZEMIN} rounded-${rounded} ${noBorder ? '' : 'border border-cizgi'}`}>
      <Gonderi gonderiVeri={gonderi} uxTuru="minimal" className={ZEMIN} {...p} />
    </Kap>
  );
}
