import type { ReactNode } from 'react';

/** Will keep extras per post that outlive a reload of its list. */
export const GonderiOverlay = {
  Provider: ({ children }: { children: ReactNode }) => children,
};
