import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import type { UxTuru } from '../card/gonderiStyleBul';

type Props = {
  uxTuru: UxTuru;
  ekraniDoldur: boolean;
  gonderi: Gonderi;
  gonderiIslemRef: GonderiIslemRef;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
};

/** Will show the video of a post. */
export const GonderiVideo = (_props: Props) => null;
