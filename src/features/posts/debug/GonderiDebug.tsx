/*
 * Draws a panel with a post's labelled debug facts on one side and buttons on the other. The facts
 * come ready in _debug, and a row that carries a post id links to that post. The buttons switch
 * the panel off through gonderiDebugBox, which useDebugAcik listens to, or open the analysis
 * results.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { gonderiDebugBox } from '../../../base/log/gonderiDebugBox';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import { useLinkGonderiAnalizSonuclari } from '../../../links/useLinkGonderiAnalizSonuclari';
import type { Gonderi, GonderiDebugSatiri } from '../../../records/gonderi';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { doluMu } from '../menu/menuKaydi';
import { DebugDegeri } from './DebugDegeri';
import { useDebugAcik } from './useDebugAcik';

type Props = { gonderi: Gonderi; _debug: GonderiDebugSatiri[] };

/**
 * Just under half, which leaves room for the gap between two rows side by side.
 */
const ikiSutun = { width: '48%' };

function Satir({ baslik, icerik, gonderiId }: GonderiDebugSatiri) {
  const gonderiLinki = useLinkGonderi();
  return (
    <Dugme
      className="flex-row flex-wrap"
      style2={ikiSutun}
      noPress={!gonderiId}
      onPress={gonderiId ? gonderiLinki({ islemid: gonderiId }) : undefined}
    >
      <Yazi silik fontSize={12}>{`${baslik ?? ''}: `}</Yazi>
      <DebugDegeri deger={icerik} active={!!gonderiId} />
    </Dugme>
  );
}

/** What the service says about how it ranks a post. */
export function GonderiDebug({ gonderi, _debug }: Props) {
  const m = useCeviri('ortak');
  const analizAc = useLinkGonderiAnalizSonuclari();
  // Turning the box off hides a panel that was mounted while it was on; one mounted while it was
  // off stays, because the hook compares with the value at mount.
  const acik = useDebugAcik(gonderiDebugBox);
  if (!acik) return null;
  const { id, ustId, ustIdFarkliMi } = gonderi;
  // The third button needs both a filled ustIdFarkliMi and an ustId; it opens the results of ustId
  // but still passes this post along. The labels also serve as React keys below, so they have to
  // differ from each other.
  const dugmeler = [
    { baslik: m.kapat, onPress: () => gonderiDebugBox.set(false) },
    { baslik: m.sonuclar, onPress: () => analizAc({ islemId: id, gonderi }) },
    ...(doluMu(ustIdFarkliMi) && ustId
      ? [{ baslik: m.sonuclarUst, onPress: () => analizAc({ islemId: ustId, gonderi }) }]
      : []),
  ];
  return (
    <Kap className="flex-row gap-2 border border-cizgi rounded-3 p-2 mh-4 mb-3">
      <Kap className="flex-1 flex-row flex-wrap gap-1">
        {doluOgeler(_debug).map((satir, sira) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same label
          <Satir key={sira} {...satir} />
        ))}
      </Kap>
      <Kap className="gap-2">
        {dugmeler.map(({ baslik, onPress }) => (
          <Buton key={baslik} size="small" variant="cizgi" onPress={onPress}>
            {baslik}
          </Buton>
        ))}
      </Kap>
    </Kap>
  );
}
