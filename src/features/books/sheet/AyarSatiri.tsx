import { IkonMtAyarlarBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** A line of what is set, with a gear behind it. */
export const AyarSatiri = ({ children }: { children: string }) => (
  <Kap className="flex-row items-center gap-2 pv-1">
    <Yazi fm silik tekSatir fontSize={16} className="shrink-1">
      {children}
    </Yazi>
    <IkonMtAyarlarBos silik fontSize={18} />
  </Kap>
);
