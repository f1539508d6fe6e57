import type { ReactNode } from 'react';
import { useBp, useSayfaSagVarMi } from '../style/useWindowSizes';
import { Kap } from './Kap';

type OrtaBuyukProps = {
  sol: ReactNode;
  sag: ReactNode;
  /** Which of the two a narrow window shows. */
  seciliSutun?: string;
  webNoAltTabWeb?: boolean;
};

/** Two columns side by side where the window has room for them. */
export function OrtaBuyuk({ sol, sag, seciliSutun }: OrtaBuyukProps) {
  const ikiSutunMu = useSayfaSagVarMi(useBp());
  const solMu = seciliSutun === 'sol';
  const solSinifi = ikiSutunMu ? 'w-75 md:border-l border-cizgi md:border-r' : 'flex-1';
  // Each column has its place: what is written or recorded there goes on when the tablet is turned.
  return (
    <Kap className={`w-full flex-1 flex-row ${ikiSutunMu ? '' : 'min-h-full'}`}>
      {(ikiSutunMu || solMu) && <Kap className={`bg-ana ${solSinifi}`}>{sol}</Kap>}
      {(ikiSutunMu || !solMu) && <Kap className="flex-1">{sag}</Kap>}
    </Kap>
  );
}
