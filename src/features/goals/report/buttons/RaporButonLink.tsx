import { memo, type ReactNode } from 'react';
import type { Sayi } from '../../../../api/kayit/degerler';
import type { LinkNesnesi } from '../../../../nav/links/LinkNesnesi';
import { useLinkOkumaRaporu } from '../../../../nav/links/useLinkOkumaRaporu';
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
