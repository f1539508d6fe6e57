/*
 * Draws one entry of a link list: a heading as plain text, any other kind as a pressable row. The
 * row's picture and texts come from useBaglantiParse, and its press from useLinkBaglanti, which
 * also gets the means to close the sheet.
 */
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { Baglanti } from './baglanti';
import { baglantiTuruBul } from './baglantiTurlerConfig';
import { useBaglantiParse } from './useBaglantiParse';
import { useLinkBaglanti } from './useLinkBaglanti';

type Props = { item: Baglanti; isIlk: boolean; setHiddenVisible: () => void };

/** A link in the sheet, or the heading of those under it. */
export function BaglantilarListeItem({ item, isIlk, setHiddenVisible }: Props) {
  // Both hooks run before the early return for headings, since React needs the same hooks in the
  // same order on each render of an entry.
  const link = useLinkBaglanti();
  const baglantiParse = useBaglantiParse();
  if (item.tur === 'baslik') {
    return (
      <Yazi fb className={isIlk ? 'dr' : 'mt-4'}>
        {item.deger}
      </Yazi>
    );
  }
  // Pictures get no coloured background. A result that is not round gets no fixed height, so a
  // book cover keeps its own.
  const { solRender, baslik, bilgi, isResim, isYuvarlak } = baglantiParse({ item });
  return (
    <Dugme
      className="flex-row items-center gap-3 border border-cizgi rounded-3 p-3 active:bg-button-selected"
      onPress={link({ item, setHiddenVisible })}
    >
      <Kap
        className={`w-8 overflow-hidden flex-center ${isYuvarlak ? 'h-8 rounded-full' : 'rounded self-start'}`}
        style2={isResim ? undefined : { backgroundColor: baglantiTuruBul(item.tur).brandColor }}
      >
        {solRender}
      </Kap>
      <Kap className="flex-1">
        <Yazi fm tekSatir fontSize={15}>
          {baslik}
        </Yazi>
        {!!bilgi && (
          <Yazi silik fontSize={14}>
            {bilgi}
          </Yazi>
        )}
      </Kap>
    </Dugme>
  );
}
