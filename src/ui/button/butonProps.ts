/*
 * Turns the props of a button into ready values for its label, icons and box. Props not named in
 * butonCoz stay in the rest object and reach ButonBase through kutu, so a new box prop needs no
 * change here.
 */
import { varsayilanButonVariant } from '../../base/config/config';
import type { IkonTuru, RenkAdi } from '../icon/ikonProps';
import type { ButonBaseProps } from './ButonBase';
import { type ButonVariant, butonYaziColors, getButonFontSize } from './butonBicimleri';

/**
 * size belongs to the box props but also sets the font sizes. With size 'small' and ikonFontSize
 * 20 the left icon gets fontSize 20 and fontSizeForHeight 12.
 */
export type ButonProps = ButonBaseProps & {
  active?: boolean;
  loading?: boolean;
  nokta?: boolean;
  noYaziTekSatir?: boolean;
  Ikon?: IkonTuru;
  IkonActive?: IkonTuru;
  ikonFontSize?: number;
  ikonTop?: number;
  IkonSag?: IkonTuru;
  ikonSagFontSize?: number;
  ikonSagColor?: RenkAdi;
  ikonSagTop?: number;
};

/** What the three faces of a button work out alike, and what is left for the box. */
export function butonCoz({
  active = false,
  loading = false,
  disabled = false,
  variant,
  nokta = false,
  noYaziTekSatir,
  Ikon,
  IkonActive,
  ikonFontSize,
  ikonTop,
  IkonSag,
  ikonSagFontSize,
  ikonSagColor,
  ikonSagTop,
  children,
  className = '',
  ...kutu
}: ButonProps) {
  // An explicit variant wins over active, so such a button doesn't turn 'gri' when active;
  // IkonActive still applies.
  const secilen: ButonVariant = variant ?? (active ? 'gri' : varsayilanButonVariant);
  const fontSize = getButonFontSize(kutu.size);
  return {
    kutu: { ...kutu, disabled: disabled || loading, variant: secilen },
    variant: secilen,
    renk: butonYaziColors[secilen],
    fontSize,
    loading,
    nokta,
    noYaziTekSatir,
    children,
    className,
    SolIkon: (active && IkonActive) || Ikon,
    solIkon: { top: ikonTop, fontSize: ikonFontSize ?? fontSize, fontSizeForHeight: fontSize },
    IkonSag,
    sagIkon: {
      top: ikonSagTop,
      fontSize: ikonSagFontSize ?? fontSize,
      fontSizeForHeight: fontSize,
      color: ikonSagColor ?? butonYaziColors[secilen],
    },
  };
}
