import type { Ref } from 'react';
import type { View } from 'react-native';
import { nu } from '../../../base/nu';
import type { Ceviriler } from '../../../lang/ceviriler';
import type { Sayi } from '../../../records/degerler';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import type { IkonTuru, RenkAdi } from '../../../ui/icon/ikonProps';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';

export type AltButonProps = {
  IkonR: IkonTuru;
  ikonFontSize: number;
  sayi?: Sayi;
  /** Without it the button only shows. */
  onPress?: BasmaEylemi;
  disabled?: boolean;
  active?: boolean;
  title?: string;
  /** Read aloud in the place of the title and the count. */
  accessTitle?: string;
  noAccess?: boolean;
  icRef?: Ref<View>;
  styles: GonderiStyle;
  uxTuru: UxTuru;
};

export const altButonEtiketi = ({ accessTitle, title, sayi }: AltButonProps, sayiEtiketi: string) =>
  accessTitle || (title && nu(sayi) ? `${title} (${sayiEtiketi}: ${sayi})` : title);

/** The count beside the icon; empty when there is none. */
export const altButonSayisi = ({ sayi }: AltButonProps, { numberToWords }: Ceviriler['ortak']) =>
  nu(sayi) > 0 ? numberToWords(nu(sayi)) : '';

export const altButonRengi = ({ disabled, active }: AltButonProps, normal: RenkAdi): RenkAdi =>
  disabled ? 'silik-v3' : active ? 'kirmizi' : normal;

/** The page of a post draws its icons larger. */
export const altButonIkonu = ({ ikonFontSize, uxTuru }: AltButonProps) =>
  uxTuru === 'gonderiDetay' ? ikonFontSize + 2 : ikonFontSize;
