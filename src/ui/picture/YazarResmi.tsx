import { memo } from 'react';
import { KareResim, type KareResimProps } from './KareResim';

/** The square picture of a book, an author or a topic. */
export const YazarResmi = memo(
  ({ fromKonu, ...props }: KareResimProps & { fromKonu?: boolean }) => (
    <KareResim {...props} kose={fromKonu ? 'rounded-2' : 'rounded'} />
  ),
);
