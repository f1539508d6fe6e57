import type { RefObject } from 'react';

/** What a post's buttons let its other parts do. Filled when the buttons are drawn. */
export type GonderiIslemleri = {
  begen?: () => boolean;
  begenOnPressCift?: () => boolean;
  begenildi?: boolean;
  /** Opens the sheet to repost or quote. */
  tekrarPaylas?: () => void;
};

export type GonderiIslemRef = RefObject<GonderiIslemleri | null>;
