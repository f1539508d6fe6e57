import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiStyle, UxTuru } from '../card/gonderiStyleBul';

type Props = { styles: GonderiStyle; gonderi: Gonderi; uxYer?: string; uxTuru: UxTuru };

/** Will show why a post stands in this list. */
export const GonderiUstYazi = (_props: Props) => null;
