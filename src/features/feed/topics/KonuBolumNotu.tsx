/*
 * Writes a short note for a topic section, with a starred son_30_gun line under it unless the
 * section is 'hikayeler'.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** Says what a section holds that has no posts. */
export function KonuBolumNotu({ bolum }: { bolum: string }) {
  const m = useCeviri('konular');
  // A section missing here shows empty text, since the lookup below accepts own keys only.
  const notlar: Record<string, string> = {
    kitaplar: m.kitaplar_aciklama,
    hikayeler: m.hikayeler_aciklama,
    okurlar: m.okurlar_aciklama,
    yazarlar: m.yazarlar_aciklama,
  };
  return (
    <Kap className="ph-4 pv-3">
      <Yazi silik fontSize={13}>
        {Object.hasOwn(notlar, bolum) ? notlar[bolum] : ''}
      </Yazi>
      {bolum !== 'hikayeler' && <Yazi fontSize={12}>{`*${m.son_30_gun}`}</Yazi>}
    </Kap>
  );
}
