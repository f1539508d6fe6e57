import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { yaziKisalt } from '../../../ui/text/yaziKisalt';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  Ikon: IkonTuru;
  /** What the member has written. */
  yazi: string;
  /** Stands before it. */
  baslik: string;
  bos: string;
};

const GORUNEN = 55;

/** A box with the beginning of a note or a review, or the offer to write one. */
export const NotSatiri = ({ Ikon, yazi, baslik, bos }: Props) => (
  <Kap className="flex-row items-center gap-2 border border-cizgi rounded-4 ph-3 pv-2">
    <Ikon silik fontSize={18} />
    <Yazi silik tekSatir className="shrink-1">
      {yazi ? baslik + yaziKisalt(yazi, GORUNEN) : bos}
    </Yazi>
  </Kap>
);
