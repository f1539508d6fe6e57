import type { Gonderi } from '../../../api/kayit/gonderi';

type Props = { veri: Gonderi };

/** Will show the comment shown with a post. */
export const GonderiYorumAlt = (_props: Props) => null;
