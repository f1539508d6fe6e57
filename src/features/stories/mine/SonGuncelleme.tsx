/*
 * Shows a muted line made of a translated label and the time text from `useZaman`, or draws
 * nothing when that hook gives no text.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { useZaman } from '../../../ui/time/useZaman';
import { Yazi } from '../../../ui/Yazi';

/** When a story last changed. */
export function SonGuncelleme({ tarihSaat }: { tarihSaat?: Sayi }) {
  const { sonGuncelleme } = useCeviri('ortak');
  const { yazi } = useZaman({ tarihSaat });
  if (!yazi) return null;
  return (
    <Yazi silik fontSize={14}>
      {`${sonGuncelleme}: ${yazi}`}
    </Yazi>
  );
}
