import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiStyle } from '../../posts/card/gonderiStyleBul';

type Props = { gonderi: Gonderi; styles: GonderiStyle };

/** Will stand in the place of a post that the member hid from the feed. */
export const GonderiOneriGizle = (_props: Props) => null;
