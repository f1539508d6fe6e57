import type { ReactNode } from 'react';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';

/** A fact: what it is, and its value. */
export const BilgiSatir = ({ baslik, children }: { baslik: string; children?: ReactNode }) => (
  <Kap className="flex-row gap-2">
    <Yazi silik tekSatir fontSize={14}>{`${baslik}:`}</Yazi>
    <Kap className="flex-1">
      {typeof children === 'string' ? <Yazi fontSize={14}>{children}</Yazi> : children}
    </Kap>
  </Kap>
);
