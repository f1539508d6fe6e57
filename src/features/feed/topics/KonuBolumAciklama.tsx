/*
 * Shows the muted description of a topic section and, except for 'hikayeler', a starred line with
 * the son_30_gun text.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

const aciklamalar = {
  kitaplar: 'kitaplar_aciklama',
  hikayeler: 'hikayeler_aciklama',
  okurlar: 'okurlar_aciklama',
  yazarlar: 'yazarlar_aciklama',
} as const;

/** What a section without posts lists, and from which days. */
export function KonuBolumAciklama({ bolum }: { bolum: string }) {
  const m = useCeviri('konular');
  // Object.hasOwn keeps inherited names such as 'toString' from matching; an unknown section gets
  // an empty description.
  const aciklama = Object.hasOwn(aciklamalar, bolum)
    ? m[aciklamalar[bolum as keyof typeof aciklamalar]]
    : '';
  return (
    <Kap className="ph-4 pv-2">
      <Yazi silik fontSize={13}>
        {aciklama}
      </Yazi>
      {bolum !== 'hikayeler' && <Yazi fontSize={12}>{`*${m.son_30_gun}`}</Yazi>}
    </Kap>
  );
}
