import { memo } from 'react';
import { KareResim, type KareResimProps } from './KareResim';

/** The round picture of a reader. */
export const OkurResmi = memo((props: KareResimProps) => (
  <KareResim {...props} kose="rounded-full" />
));
