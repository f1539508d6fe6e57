import { useEffect, useEffectEvent } from 'react';
import { nu } from '../../../base/nu';
import { useKayitDurumu } from '../../../base/useKayitDurumu';
import type { Gonderi } from '../../../records/gonderi';
import { fotografGizlemeOku, fotograflarGizliMi } from './fotografGizleme';

/** Whether a post keeps its photos back until the reader asks for them, and what shows them. */
export function useFotograflarGizli({ id, kapaliFotograf, kaynak }: Gonderi) {
  // The setting is asked anew for each post that a row gets: the compiler would keep the first answer.
  'use no memo';
  const reklamMi = kaynak?.kaynak === 'reklamlar';
  const kapaliMi = !reklamMi && !!nu(kapaliFotograf);
  const anahtar = `${id} ${kapaliMi} ${reklamMi}`;
  const [gizli, setGizli] = useKayitDurumu(
    anahtar,
    kapaliMi || (!reklamMi && !!fotograflarGizliMi()),
  );
  const buGonderininki = useEffectEvent(() => setGizli);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each post asks for itself
  useEffect(() => {
    if (kapaliMi || reklamMi || fotograflarGizliMi() !== undefined) return;
    void fotografGizlemeOku().then(buGonderininki());
  }, [anahtar, kapaliMi, reklamMi]);

  return [gizli, () => setGizli(false)] as const;
}
