/*
 * Shows a red box with the reason for a story's removal, an explanation if there is one, and a
 * standing warning.
 */
import { memo } from 'react';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Hikaye } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

type Props = { item: Pick<Hikaye, 'redSebepBaslik' | 'redSebepAciklama'> };

function HikayeItemRedHam({ item }: Props) {
  const ek = useEkMetin();
  // The title alone decides: an explanation without a title shows nothing, and the warning stays
  // away too.
  if (!item.redSebepBaslik) return null;
  return (
    <Kap className="bg-kirmizi rounded-2 p-3 gap-1">
      <Yazi fb color="beyaz-gunduz">
        {item.redSebepBaslik}
      </Yazi>
      {!!item.redSebepAciklama && (
        <Yazi fontSize={14} color="beyaz-gunduz">
          {item.redSebepAciklama}
        </Yazi>
      )}
      <Yazi fontSize={14} color="beyaz-gunduz">
        {ek('hikayeKaldirmaUyarisi')}
      </Yazi>
    </Kap>
  );
}

/** Tells the writer why the story was taken off publication. */
export const HikayeItemRed = memo(HikayeItemRedHam);
