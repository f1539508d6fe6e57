import { type ComponentType, memo } from 'react';

/** A view that new properties never redraw. */
export const memoNoRender = <P extends object>(Gorunum: ComponentType<P>) =>
  memo(Gorunum, () => true);
