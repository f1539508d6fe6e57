import type { Gonderi } from '../../../api/kayit/gonderi';
import type { LinkNesnesi } from '../../../nav/links/LinkNesnesi';
import type { GonderiStyle, UxTuru } from '../card/gonderiStyleBul';

type Props = {
  isAbsolute?: boolean;
  styles: GonderiStyle;
  linkGonderi?: LinkNesnesi;
  uxTuru: UxTuru;
  veri: Gonderi;
};

/** Will show the author, the time and the menu of a post. */
export const GonderiUst = (_props: Props) => null;
