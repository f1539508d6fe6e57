import type { Gonderi } from '../../../api/kayit/gonderi';

type Props = { gonderi: Gonderi };

/** Will ask whether the member wants more of such posts. */
export const GonderiIlgiKutucugu = (_props: Props) => null;
