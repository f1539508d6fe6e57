import type { ReactNode } from 'react';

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
/** The codes in a picture of the phone. */
export type ResimdenKodOku = (adres: string) => Promise<OkunanKod[]>;
