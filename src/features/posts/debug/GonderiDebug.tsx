import type { Gonderi, GonderiDebugSatiri } from '../../../api/kayit/gonderi';

type Props = { gonderi: Gonderi; _debug: GonderiDebugSatiri[] };

/** Will show the service's debug facts about a post. */
export const GonderiDebug = (_props: Props) => null;
