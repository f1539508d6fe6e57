import type { ComponentType } from 'react';
import type { IkonTuru } from '../../../ui/icon/ikonProps';

/** The groups of the settings menu, in their order. */
export const ayarTurDizi = [
  { turu: 'hesap' },
  { turu: 'gizlilik' },
  { turu: 'akis' },
  { turu: '' },
  { turu: 'arayuz' },
  { turu: 'uyeler' },
  { turu: 'icerikTakipler' },
  { turu: 'icerikSessizler' },
  { turu: 'kesfet' },
  { turu: 'debug' },
] as const;

export type AyarBolumu = {
  turu: (typeof ayarTurDizi)[number]['turu'];
  seo: string;
  baslik: string;
  Ikon: IkonTuru;
  Component: ComponentType<{ ayarlar?: boolean }>;
  /** Left out of the menu; it still opens by its key. */
  gizle: boolean;
  /** Its body scrolls by itself. */
  isListe?: boolean;
  /** Its body brings a top bar of its own. */
  isNoUstMenu?: boolean;
  sagBilgi?: string;
};
