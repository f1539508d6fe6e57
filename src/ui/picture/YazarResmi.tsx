import { memo } from 'react';
import { KareResim, type KareResimProps } from './KareResim';
import { resimYok } from './resimAdresleri';

/** The square picture of a book, an author or a topic. */
export const YazarResmi = memo(
  ({ fromKonu, r, ...props }: KareResimProps & { fromKonu?: boolean }) => (
    <KareResim
      {...props}
      r={r || (props.loading ? undefined : resimYok)}
      kose={fromKonu ? 'rounded-2' : 'rounded'}
    />
  ),
);
