import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiStyle, UxTuru } from '../card/gonderiStyleBul';

type Props = { styles: GonderiStyle; veri: Gonderi; uxTuru: UxTuru };

/** Will show the header of a compact post. */
export const GonderiUstMinimal = (_props: Props) => null;
