import type { RefObject } from 'react';

export type SayfaGorunumuProps = {
  /** The whole page. It leads nowhere else. */
  html: string;
  /** Where the page stands, for one that loads things of its own; links in it lead nowhere. */
  adres?: string;
  /** From now on the page stays where it is: Android tells no link from what a page loads for itself. */
  kalsin?: boolean;
  /** What a screen reader calls it. */
  baslik?: string;
  onMesaj: (metin: string) => void;
  /** Called for each start: the phone may throw a page away and begin anew. */
  onYuklendi?: () => void;
  islemRef?: RefObject<{ gonder: (metin: string) => void; odakla: () => void } | null>;
};
