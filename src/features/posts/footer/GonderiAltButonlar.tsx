import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import type { GonderiStyle, UxTuru } from '../card/gonderiStyleBul';

type Props = {
  styles: GonderiStyle;
  uxTuru: UxTuru;
  gonderi: Gonderi;
  gonderiIslemRef: GonderiIslemRef;
};

/** Will show the buttons under a post. */
export const GonderiAltButonlar = (_props: Props) => null;
