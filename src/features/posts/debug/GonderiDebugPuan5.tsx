import type { Gonderi } from '../../../api/kayit/gonderi';

type Props = { gonderi: Gonderi };

/** Will show the score of a post. */
export const GonderiDebugPuan5 = (_props: Props) => null;
