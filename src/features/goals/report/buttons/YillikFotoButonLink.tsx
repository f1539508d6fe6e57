/*
 * Builds the link to a member's yearly photo and leaves the drawing to the render function it gets
 * as children.
 */
import { memo } from 'react';
import { useLinkDynamic } from '../../../../links/useLinkDynamic';
import type { Konu } from '../../../../records/konu';
import { Kap } from '../../../../ui/Kap';
import type { RaporButonLinkProps } from './RaporButonLink';

type Props = RaporButonLinkProps & { konu?: Partial<Konu> };

function YillikFotoButonLinkHam({ uyeId, sene, konu, className = '', onPressEk, children }: Props) {
  const link = useLinkDynamic();
  // Both values fill places in the route's path, so they are turned into text: 2026 becomes
  // '2026'. konu is handed over separately.
  const params = { uyeId: String(uyeId), sene: String(sene) };
  return (
    <Kap className={className}>
      {children(link('okuma-fotografi/[uyeId]/[sene]', params, { konu }, { onPressEk }))}
    </Kap>
  );
}

/** Leads to the photo of a member's year. */
export const YillikFotoButonLink = memo(YillikFotoButonLinkHam);
