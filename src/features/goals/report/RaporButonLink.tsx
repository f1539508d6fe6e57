import { memo, type ReactNode } from 'react';
import type { Sayi } from '../../../api/kayit/degerler';
import type { LinkNesnesi } from '../../../nav/links/LinkNesnesi';
import { useLinkOkumaRaporu } from '../../../nav/links/useLinkOkumaRaporu';
import { Kap } from '../../../ui/Kap';

type Props = {
  uyeId: Sayi;
  sene: Sayi;
  className?: string;
  /** Runs before the report opens. */
  onPressEk?: () => void;
  /** Draws the button. */
  children: (link: LinkNesnesi) => ReactNode;
};

function RaporButonLinkHam({ uyeId, sene, className = '', onPressEk, children }: Props) {
  const raporLinki = useLinkOkumaRaporu();
  return <Kap className={className}>{children(raporLinki({ uyeId, sene, onPressEk }))}</Kap>;
}

/** Leads to a reader's report of a year. */
export const RaporButonLink = memo(RaporButonLinkHam);
