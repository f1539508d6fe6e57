import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiStyle } from '../card/gonderiStyleBul';

type Props = { styles: GonderiStyle; veri: Gonderi };

/** Will show the header of a post in a picture. */
export const GonderiUstEkranGoruntusu = (_props: Props) => null;
