import type { ReactNode } from 'react';
import { Kap } from '../Kap';

/** A ring that is seen only on the page that the row leads to. */
export const DrawerResimHalkasi = ({
  yanikMi,
  children,
}: {
  yanikMi: boolean;
  children: ReactNode;
}) => (
  <Kap className={`border-2 rounded-full ${yanikMi ? 'border-siyah' : 'border-transparent'}`}>
    {children}
  </Kap>
);

export const DrawerNoktasi = () => (
  <Kap className="absolute top-1 left w-full flex-center">
    <Kap className="ml-4">
      <Kap className="wh-2_5 border-2 rounded-full bg-kirmizi border-ana" />
    </Kap>
  </Kap>
);
