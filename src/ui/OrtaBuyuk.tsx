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
  if (!ikiSutunMu) {
    return <Kap className="w-full min-h-full flex-1">{seciliSutun === 'sol' ? sol : sag}</Kap>;
  }
  return (
    <Kap className="w-full flex-row flex-1">
      <Kap className="w-75 bg-ana md:border-l border-cizgi md:border-r">{sol}</Kap>
      <Kap className="flex-1">{sag}</Kap>
    </Kap>
  );
}
