import { memo } from 'react';
import { Yazi } from '../../../ui/Yazi';

/** What the service adds to the author's name; the comma stays with the name when the rest needs a line of its own. */
export const GonderiUstGovdeYazi = memo(
  ({ yazi, bilgiFontSize }: { yazi: string; bilgiFontSize: number }) => (
    <>
      <Yazi fontSize={bilgiFontSize} className="mr-1">
        ,
      </Yazi>
      <Yazi fontSize={bilgiFontSize} className="shrink-1">
        {yazi}
      </Yazi>
    </>
  ),
);
