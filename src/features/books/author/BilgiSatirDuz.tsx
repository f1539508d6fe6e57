/*
 * Sets a label, with a colon added, in a fixed-width column beside its value. The value takes the
 * remaining width, so stacked rows line up.
 */
import { memo, type ReactNode } from 'react';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

type Props = { baslik: string; bilgiFontSize: number; children?: ReactNode };

/** A fact in two columns. */
export const BilgiSatirDuz = memo(({ baslik, bilgiFontSize, children }: Props) => (
  <Kap className="flex-row gap-2">
    <Kap className="w-18">
      <Yazi fb fontSize={bilgiFontSize}>{`${baslik}:`}</Yazi>
    </Kap>
    <Kap className="flex-1">
      <Yazi fontSize={bilgiFontSize}>{children}</Yazi>
    </Kap>
  </Kap>
));
