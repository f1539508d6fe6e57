import type { ReactNode } from 'react';

export type BarkodTuru = 'ean13' | 'ean8' | 'qr' | 'code128' | 'upc_e' | 'pdf417' | 'aztec';
export const barkodTurleri: BarkodTuru[] = [
  'ean13',
  'ean8',
  'qr',
  'code128',
  'upc_e',
  'pdf417',
  'aztec',
];

export type OkunanKod = {
  /** Such as "ean13" or "qr". */
  type: string;
  text: string;
};

export type BarkodKamerasiProps = {
  /** Without it the camera shows its picture and reads nothing. */
  onKod?: (kod: OkunanKod) => void;
};

export type BarkodKamerasiTuru = (props: BarkodKamerasiProps) => ReactNode;

/** Looks for codes in a picture of the phone, and tells once what it found. */
export type ResimKodlariTuru = (props: {
  adres: string;
  onKodlar: (kodlar: OkunanKod[]) => void;
}) => ReactNode;
