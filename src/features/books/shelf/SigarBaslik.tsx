import { useGenislik } from '../../../style/useWindowSizes';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

const DAR = 350;

/** A title that breaks in two where the buttons beside it leave too little room for one line. */
export const SigarBaslik = ({
  children,
  className = '',
}: {
  children: string;
  className?: string;
}) => (
  <Kap className={`flex-1 justify-center ${className}`}>
    <Yazi fb fontSize={useGenislik() < DAR ? 15 : 18} satirSayisi={2}>
      {children}
    </Yazi>
  </Kap>
);
