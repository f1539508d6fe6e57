import { memo, type ReactNode } from 'react';
import type { LinkNesnesi } from '../../../../links/LinkNesnesi';
import { useLinkOkumaRaporu } from '../../../../links/useLinkOkumaRaporu';
import type { Sayi } from '../../../../records/degerler';
import { Kap } from '../../../../ui/Kap';

export type RaporButonLinkProps = {
  uyeId: Sayi;
  sene: Sayi;
  className?: string;
  /** Runs before the screen opens. */
  onPressEk?: () => void;
  children: (link: LinkNesnesi) => ReactNode;
};

function RaporButonLinkHam({
  uyeId,
  sene,
  className = '',
  onPressEk,
  children,
}: RaporButonLinkProps) {
  const link = useLinkOkumaRaporu();
  return <Kap className={className}>{children(link({ uyeId, sene, onPressEk }))}</Kap>;
}

/** Leads to a member's yearly report; what it looks like is the caller's. */
export const RaporButonLink = memo(RaporButonLinkHam);
