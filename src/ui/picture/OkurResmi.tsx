import { memo } from 'react';
import { KareResim, type KareResimProps } from './KareResim';
import { portreYok } from './resimAdresleri';

/** The round picture of a reader. */
export const OkurResmi = memo(({ r, ...props }: KareResimProps) => (
  <KareResim {...props} r={r || (props.loading ? undefined : portreYok)} kose="rounded-full" />
));
