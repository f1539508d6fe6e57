/*
 * Lets two reader pictures overlap in one box. The second reader is drawn first, at the top left,
 * so that the first reader lies over them at the bottom right.
 */
import type { Okur } from '../../../records/okur';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';

const KUCUK = 28;
/**
 * Moves the front picture past the corner by as much as its border is wide.
 */
const onde = { borderWidth: 2, right: -2, bottom: -2 };

/** Two readers, one before the other. */
export const BildirimResimleri = ({ okurlar: [ilk, ikinci] }: { okurlar: Partial<Okur>[] }) => (
  <Kap className="wh-10">
    <Kap className="absolute left top">
      <OkurResmi r={ikinci?.resim} w={KUCUK} alt={ikinci?.adi} />
    </Kap>
    <Kap className="absolute rounded-full border-ana" style2={onde}>
      <OkurResmi r={ilk?.resim} w={KUCUK} alt={ilk?.adi} />
    </Kap>
  </Kap>
);
