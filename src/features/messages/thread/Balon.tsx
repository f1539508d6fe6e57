/*
 * Turns a message's side, kind and neighbours into the corners, ground and padding of its bubble,
 * then hands the content to MesajGovdesi. It keeps no state.
 */
import type { Mesaj } from '../../../records/konusma';
import { Kap } from '../../../ui/Kap';
import { MesajGovdesi } from './MesajGovdesi';

type Props = {
  mesaj: Mesaj;
  baskasininMi: boolean;
  gizliMi?: boolean;
  ustBitisik?: boolean;
  altBitisik?: boolean;
  nativeOnLongPress?: () => void;
  /** Over the dark ground of the actions. */
  onizleme?: boolean;
};

const kose = (bitisikMi = false) => (bitisikMi ? '1' : '4');

/** The coloured shape around what a message says. */
export function Balon({ mesaj, baskasininMi, gizliMi = false, ...p }: Props) {
  const { ustBitisik, altBitisik, nativeOnLongPress, onizleme } = p;
  const [yakin, uzak] = baskasininMi ? ['l', 'r'] : ['r', 'l'];
  // The sender's side tightens where another bubble touches it: somebody else's message with only
  // ustBitisik gives rounded-tl-1, and the other three corners stay at 4.
  const koseler = `rounded-t${uzak}-4 rounded-b${uzak}-4 rounded-t${yakin}-${kose(ustBitisik)} rounded-b${yakin}-${kose(altBitisik)}`;
  const gri = onizleme ? 'bg-gri-v2' : 'bg-gri';
  // Text needs room around it. Other kinds run to the edge and are clipped to the corners.
  const ic = mesaj.turu === 'yazi' ? 'ph-3 pv-2' : 'overflow-hidden';
  return (
    <Kap className={`${koseler} ${baskasininMi ? gri : 'bg-mavi'} ${ic}`}>
      <MesajGovdesi
        mesaj={mesaj}
        benimMi={!baskasininMi}
        gizliMi={gizliMi}
        nativeOnLongPress={nativeOnLongPress}
      />
    </Kap>
  );
}
