import { memo } from 'react';
import { Yazi } from '../../../ui/Yazi';

/** What the service adds to the author's name. */
export const GonderiUstGovdeYazi = memo(
  ({ yazi, bilgiFontSize }: { yazi: string; bilgiFontSize: number }) => (
    <Yazi tekSatir fontSize={bilgiFontSize} className="shrink-1">
      {`, ${yazi}`}
    </Yazi>
  ),
);
