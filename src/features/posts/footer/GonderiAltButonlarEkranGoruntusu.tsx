import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiStyle } from '../card/gonderiStyleBul';

type Props = { style: GonderiStyle; gonderi: Gonderi };

/** Will show one line of counts, in the place of buttons. */
export const GonderiAltButonlarEkranGoruntusu = (_props: Props) => null;
