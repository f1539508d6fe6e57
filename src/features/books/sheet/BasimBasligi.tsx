/*
 * Shows the title of an edition as a button that opens and closes the lines below it. The author
 * and the edition's details appear there, and an empty one of them is left out. Without a title
 * nothing is drawn.
 */
import { useState } from 'react';
import type { Kitap } from '../../../records/kitap';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtAsagiYon } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** The edition's title, which opens to what tells it from the others. */
export function BasimBasligi({ basim: { adi, yazarAdi, baskiBilgileri } }: { basim: Kitap }) {
  // Stands before the early return because hooks must run in the same order on each render.
  const [acik, setAcik] = useState(false);
  if (!adi) return null;
  return (
    <Dugme className="w-full active:opacity-65" onPress={() => setAcik(!acik)}>
      <Kap className="flex-row items-center gap-1">
        <Yazi fm fontSize={18} className="shrink-1">
          {adi}
        </Yazi>
        <IkonMtAsagiYon fontSize={20} cevir={acik ? 180 : 0} />
      </Kap>
      {acik &&
        [yazarAdi, baskiBilgileri].filter(Boolean).map((yazi) => (
          <Yazi key={yazi} silik fontSize={14}>
            {yazi}
          </Yazi>
        ))}
    </Dugme>
  );
}
