/*
 * Draws a button's label centred and unselectable, on one line unless cokSatir is set.
 */
import type { ReactNode } from 'react';
import type { RenkAdi } from '../icon/ikonProps';
import { Yazi } from '../Yazi';
import type { ButonVariant } from './butonBicimleri';

type Props = {
  children: ReactNode;
  variant: ButonVariant;
  renk: RenkAdi;
  fontSize?: number;
  cokSatir?: boolean;
};

export function ButonYazisi({ children, variant, renk, fontSize, cokSatir }: Props) {
  // Exactly one of fb and fm is true: 'silik' gets fm and the other variants get fb.
  const ince = variant === 'silik';
  return (
    <Yazi
      fb={!ince}
      fm={ince}
      tekSatir={!cokSatir}
      fontSize={fontSize}
      color={renk}
      className="user-select-none text-center"
    >
      {children}
    </Yazi>
  );
}
