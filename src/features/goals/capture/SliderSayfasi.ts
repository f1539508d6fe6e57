import type { ReactNode } from 'react';

type SayfaBilgisi = {
  /** The page is seen, or about to be captured. */
  aktifMi: boolean;
  sayfaIndex: number;
};

export type SliderSayfasi = {
  key: string;
  icerik: ReactNode | ((bilgi: SayfaBilgisi) => ReactNode);
  /** False leaves the page out. */
  aktif?: boolean;
};
