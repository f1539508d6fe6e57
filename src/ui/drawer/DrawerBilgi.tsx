/*
 * Draws its children as one text in a centred row; memo spares a redraw while the props stay the
 * same.
 */
import { memo, type ReactNode } from 'react';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

export const DrawerBilgi = memo(
  ({ children, className = '' }: { children?: ReactNode; className?: string }) => (
    <Kap className={`flex-row items-center ${className}`}>
      <Yazi fm fontSize={14}>
        {children}
      </Yazi>
    </Kap>
  ),
);
