import type { MetinParse } from '../../records/metinParse';
import type { BasmaEylemi } from '../basmaEylemi';
import type { YaziProps } from '../yaziPropsToClassName';

export type MetinVariant =
  'normal' | 'force-no-kisaltma' | 'force-kisalt' | 'force-az-kisalt' | 'daha-uzun' | 'daha-kisa';

export type MetinProps = Omit<YaziProps, 'children'> & {
  parse?: MetinParse | null;
  variant?: MetinVariant;
  /** What "read on" does with a text that the service has cut. */
  onTamaminiOku?: BasmaEylemi;
  onDahaFazla?: () => void;
  disabledShowMore?: boolean;
  onPressLink?: () => void;
  disableLink?: boolean;
  /** For a dark background. */
  tersLinkColor?: boolean;
  /** The background under the button that lies over the last line. */
  nativeButonBgClassName?: string;
  noSelect?: boolean;
};
