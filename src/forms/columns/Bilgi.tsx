/*
 * Draws a small line of text whose colour shows its kind: olumlu wins over olumsuz, and with
 * neither it is 'silik'. noPH drops the ph-4 class.
 */
import { memo, type ReactNode } from 'react';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

type Props = { children?: ReactNode; noPH?: boolean; olumlu?: boolean; olumsuz?: boolean };

const BilgiHam = ({ children, noPH = false, olumlu, olumsuz }: Props) => (
  <Kap className={`flex-row max-w-full pv-2 ${noPH ? '' : 'ph-4'}`}>
    <Yazi fontSize={14} color={(olumlu && 'yesil') || (olumsuz ? 'kirmizi' : 'silik')}>
      {children}
    </Yazi>
  </Kap>
);

/** A line above or below a form. */
export const Bilgi = memo(BilgiHam);
