import type { Gonderi, GonderiResmi } from '../../../api/kayit/gonderi';
import type { GonderiStyle, UxTuru } from '../card/gonderiStyleBul';

type Props = {
  resimler: GonderiResmi[];
  gonderi: Gonderi;
  onCiftTiklandi?: () => void;
  style: GonderiStyle;
  uxTuru: UxTuru;
};

/** Will show the photos of a post. */
export const GonderiResimlerBase = (_props: Props) => null;
