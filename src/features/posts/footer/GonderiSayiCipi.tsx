/*
 * Draws a pressable pill with small pictures and one line of text, in a larger form for the post's
 * page and a smaller one elsewhere.
 */
import type { Tanidik } from '../../../records/gonderi';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import type { RenkAdi } from '../../../ui/icon/ikonProps';
import { Yazi } from '../../../ui/Yazi';
import { GonderiSayiResimler } from './GonderiSayiResimler';

type Props = {
  yazi: string;
  color: RenkAdi;
  /** None in a screenshot. */
  resimler?: Tanidik[];
  gonderiDetay: boolean;
  onPress: BasmaEylemi;
};

/** Who liked a post or follows its author, with their pictures. */
export function GonderiSayiCipi({ yazi, color, resimler, gonderiDetay, onPress }: Props) {
  // Negative margins offset the pill's padding of 2, so outside the post's page its content lines
  // up with the row's edge. On the page, margin 1 plus padding 2 make up for the row's shift of 3.
  return (
    <Dugme
      className={`flex-row items-center shrink-1 ${gonderiDetay ? 'ml-1' : 'ml-eksi-2'} mr-eksi-2 ph-2 pv-1 rounded-full hover:bg-button-hover active:bg-button-selected`}
      onPress={onPress}
      hitSlop={{ top: 7, bottom: 7 }}
    >
      <GonderiSayiResimler resimler={resimler} small={!gonderiDetay} />
      <Yazi
        tekSatir
        className="shrink-1"
        fb={gonderiDetay}
        fm={!gonderiDetay}
        fontSize={gonderiDetay ? 13 : 11}
        color={color}
      >
        {yazi}
      </Yazi>
    </Dugme>
  );
}
