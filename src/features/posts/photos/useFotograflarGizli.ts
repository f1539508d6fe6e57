import { useEffect, useState } from 'react';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { nu } from '../../../base/nu';
import { fotografGizlemeOku, fotograflarGizliMi } from './fotografGizleme';

/** Whether a post keeps its photos back until the reader asks for them, and what shows them. */
export function useFotograflarGizli({ id, kapaliFotograf, kaynak }: Gonderi) {
  const reklamMi = kaynak?.kaynak === 'reklamlar';
  const kapaliMi = !reklamMi && !!nu(kapaliFotograf);
  // The row may be drawn with another post next.
  const anahtar = `${id} ${kapaliMi} ${reklamMi}`;
  const ilk = () => ({ anahtar, gizli: kapaliMi || (!reklamMi && !!fotograflarGizliMi()) });
  const [durum, setDurum] = useState(ilk);
  const guncel = durum.anahtar === anahtar ? durum : ilk();
  if (guncel !== durum) setDurum(guncel);

  useEffect(() => {
    if (kapaliMi || reklamMi || fotograflarGizliMi() !== undefined) return;
    fotografGizlemeOku().then((gizli) =>
      setDurum((eski) => (eski.anahtar === anahtar ? { anahtar, gizli } : eski)),
    );
  }, [anahtar, kapaliMi, reklamMi]);

  return [guncel.gizli, () => setDurum({ anahtar, gizli: false })] as const;
}
