import { IkonMutsuz } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';

/** Stands where no store has a price. */
export const FiyatYok = ({ children, fontSize }: { children: string; fontSize: number }) => (
  <Kap className="flex-row items-center gap-1">
    <IkonMutsuz silik fontSize={14} />
    <Yazi silik fontSize={fontSize}>
      {children}
    </Yazi>
  </Kap>
);
