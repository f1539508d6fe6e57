import type { ComponentType, ReactNode } from 'react';

/** Points. */
export const reklamOlculeri = {
  BANNER: { width: 320, height: 50 },
  LARGE_BANNER: { width: 320, height: 100 },
  MEDIUM_RECTANGLE: { width: 300, height: 250 },
} as const;
export type ReklamBoyutu = keyof typeof reklamOlculeri;

export type ReklamBanneriProps = {
  /** The ad unit. */
  birim: string;
  boyut: ReklamBoyutu;
  /** Ask only for ads that know nothing of the reader. */
  kisiselOlmasin: boolean;
  onYuklendi: () => void;
  onYuklenemedi: () => void;
};

/** An ad that the app draws itself. */
export type YerelReklam = {
  baslik: string;
  ikon?: string;
  /** Gives back what the phone holds for it. */
  birak: () => void;
};

export type ReklamAgi = {
  /** Whether this build carries an ad network at all. */
  varMi: boolean;
  testBanneri: string;
  testYerelReklami: string;
  baslat: () => Promise<unknown>;
  rizayiGuncelle: () => Promise<{ formVarMi: boolean; durum: string }>;
  /** Ends when the reader has closed the form. */
  rizaFormunuGoster: () => Promise<unknown>;
  rizaTercihleri: () => Promise<{ kisisel?: boolean }>;
  yerelReklamCek: (birim: string) => Promise<YerelReklam>;
  Banner: ComponentType<ReklamBanneriProps>;
  /** Counts views and takes the press. The parts below must lie in it. */
  YerelKap: ComponentType<{ reklam: YerelReklam; children: ReactNode }>;
  YerelParca: ComponentType<{ turu: 'ICON' | 'HEADLINE'; children: ReactNode }>;
  YerelMedya: ComponentType;
};
