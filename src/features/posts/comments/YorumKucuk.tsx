/*
 * Shows a shrunk comment as one pressable line with a small picture and the author's name, and
 * leaves the press to useYorumKucult.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Yorum } from '../../../records/yorum';
import { Dugme } from '../../../ui/Dugme';
import { Yazi } from '../../../ui/Yazi';
import { useYorumKucult } from './useYorumKucult';
import { YorumOkurResmi } from './YorumOkurResmi';

/** A comment that the member has shrunk to one line. */
export function YorumKucuk({ yorum }: { yorum: Yorum }) {
  // An early return must not be added below: useYorumKucult is called inside the JSX and has to
  // run on each render.
  const { isimliOkurunYorumunuGoster } = useCeviri('ortak');
  return (
    <Dugme
      className="flex-row items-center gap-2 pb-3 active:opacity-50"
      onPress={useYorumKucult(yorum)}
    >
      <YorumOkurResmi okur={yorum.uye} w={32} />
      <Yazi silik tekSatir fontSize={14} className="shrink-1">
        <Yazi noTextClass fb>
          {yorum.uye?.adi}
        </Yazi>
        {isimliOkurunYorumunuGoster}
      </Yazi>
    </Dugme>
  );
}
