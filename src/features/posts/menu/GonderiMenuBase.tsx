import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiStyle, UxTuru } from '../card/gonderiStyleBul';

type Props = {
  gonderi: Gonderi;
  uxTuru: UxTuru;
  isAbsolute?: boolean;
  styles: GonderiStyle;
  resimGenislik?: number;
};

/** Will show the menu of a post. */
export const GonderiMenuBase = (_props: Props) => null;
