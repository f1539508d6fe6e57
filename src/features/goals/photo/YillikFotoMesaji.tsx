/*
 * Stacks a centred title and explanation, with optional parts around them: `ust` above, a fainter
 * note below and `children` last. The waiting view fills the top with a spinner, while the error
 * view adds a retry button as a child.
 */
import type { ReactNode } from 'react';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  ust?: ReactNode;
  baslik: string;
  aciklama: string;
  bilgi?: string;
  children?: ReactNode;
};

/** What stands in the place of the picture. */
export const YillikFotoMesaji = ({ ust, baslik, aciklama, bilgi, children }: Props) => (
  <Kap className="items-center ph-8 gap-4">
    {ust}
    <Yazi fb textCenter fontSize={22} color="beyaz-gunduz">
      {baslik}
    </Yazi>
    <Yazi textCenter fontSize={15} color="beyaz-gunduz" className="leading-22">
      {aciklama}
    </Yazi>
    {!!bilgi && (
      <Yazi textCenter fontSize={13} color="beyaz-gunduz" className="opacity-65">
        {bilgi}
      </Yazi>
    )}
    {children}
  </Kap>
);
