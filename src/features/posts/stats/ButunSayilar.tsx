/*
 * Lists counters as small boxes behind a heading that opens and closes them. The open state lives
 * here and starts closed, and while it is closed no box is rendered. The boxes are keyed by seo,
 * so a name may occur only once in the list.
 */
import { useState } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiIstatistikSayisi } from './istatistikKaydi';

/**
 * A count of 12 with weight 3 reads "12 = 36" under the name and "[3]". A missing count or weight
 * is taken as 0.
 */
const Sayi = ({ seo, sayi = 0, carpan = 0 }: GonderiIstatistikSayisi) => (
  <Kap className="bg-ana rounded-2 ph-2 pv-1">
    <Yazi silik fontSize={12}>{`${seo} [${carpan}]`}</Yazi>
    <Yazi fm fontSize={14}>{`${sayi} = ${nu(sayi) * nu(carpan)}`}</Yazi>
  </Kap>
);

/** Every counter of a post with its weight, folded until it is asked for. */
export function ButunSayilar({ sayilar }: { sayilar: GonderiIstatistikSayisi[] }) {
  const { butunSayilar } = useCeviri('gonderiler').istatistikler;
  const [acik, setAcik] = useState(false);
  return (
    <Kap className="bg-gri rounded-3 mh-4">
      <Dugme className="p-3 active:opacity-65__i" onPress={() => setAcik(!acik)}>
        <Yazi fb active fontSize={15}>
          {butunSayilar}
        </Yazi>
      </Dugme>
      {acik && (
        <Kap className="flex-row flex-wrap gap-2 ph-3 pb-3">
          {sayilar.map((satir) => (
            <Sayi key={satir.seo} {...satir} />
          ))}
        </Kap>
      )}
    </Kap>
  );
}
