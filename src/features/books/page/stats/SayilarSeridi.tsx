import { Fragment } from 'react';
import { Scroll } from '../../../../ui/Scroll';
import { SayilarCizgi, SayilarItem, type SayilarItemProps } from './SayilarItem';

/** Counts side by side. */
export const SayilarSeridi = (p: { ogeler: readonly SayilarItemProps[]; loading?: boolean }) => (
  <Scroll
    horizontal
    scrollCubukGizle
    contentClassName="min-w-full justify-around items-center ph-2"
  >
    {p.ogeler.map((oge, sira) => (
      <Fragment key={oge.bilgi}>
        {sira > 0 && <SayilarCizgi />}
        <SayilarItem {...oge} loading={p.loading} />
      </Fragment>
    ))}
  </Scroll>
);
