/*
 * Puts its children into a row that scrolls sideways without a visible bar and takes taps while
 * the keyboard is open. `className` goes to the content, `baseClassName` to the scroller itself.
 */
import type { ReactNode } from 'react';
import { Kap } from '../../ui/Kap';
import { Scroll } from '../../ui/Scroll';

type Props = { children?: ReactNode; className?: string; baseClassName?: string };

/** The row that holds the chips above a list. */
export const FiltrelerBase = ({ children, className = '', baseClassName = '' }: Props) => (
  <Kap>
    <Scroll
      horizontal
      scrollCubukGizle
      nativeKeyboardShouldPersistTaps="always"
      className={baseClassName}
      contentClassName={`pt-2 gap-2 items-center pb-2 md-:pr-2 md-:pl-2 ${className}`}
    >
      {children}
    </Scroll>
  </Kap>
);
export { FiltrelerBase as FiltrelerBase_Eski };
