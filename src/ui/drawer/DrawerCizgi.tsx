/*
 * Draws a full-width line between drawer rows, with smaller margins when `mini` is set.
 */
import { memo } from 'react';
import { Kap } from '../Kap';

export const DrawerCizgi = memo(
  ({ className = '', mini }: { className?: string; mini?: boolean }) => (
    <Kap className={`w-full ${mini ? 'mv-1_5' : 'mv-2'} border-cizgi border-t ${className}`} />
  ),
);
