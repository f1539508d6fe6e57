import { Yazi } from '../../../../ui/Yazi';
import { SiganSatir } from '../SiganSatir';

/** The label of a coloured pill. */
export const ButonBasligi = ({ children }: { children: string }) => (
  <SiganSatir key={children} ortali>
    <Yazi fb tekSatir fontSize={14} color="beyaz-gunduz">
      {children}
    </Yazi>
  </SiganSatir>
);
