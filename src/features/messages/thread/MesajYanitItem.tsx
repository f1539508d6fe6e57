/*
 * Draws a short quote of an answered message: the name above, and below it either a picture or,
 * without one, a single line of text in a bubble. useYanitOzeti turns the record into the four
 * values drawn here.
 */
import type { Mesaj } from '../../../records/konusma';
import { Kap } from '../../../ui/Kap';
import { Resim } from '../../../ui/picture/Resim';
import { Yazi } from '../../../ui/Yazi';
import { useYanitOzeti } from './useYanitOzeti';

/**
 * The dots come on top of the limit: with 15, a name of 20 characters becomes 15 and three dots,
 * while one of exactly 15 stays whole.
 */
const kisalt = (yazi: string, uzunluk: number) =>
  yazi.length > uzunluk ? `${yazi.slice(0, uzunluk)}...` : yazi;

/** The message that the one below answers. */
export function MesajYanitItem({ mesaj, isUstSol }: { mesaj: Mesaj; isUstSol: boolean }) {
  const { benimMi, adi, yazi, resim } = useYanitOzeti(mesaj);
  return (
    <Kap className={`gap-1 opacity-75 ${isUstSol ? 'items-start' : 'items-end'}`}>
      <Yazi silik fontSize={13}>
        {kisalt(adi, 15)}
      </Yazi>
      <Kap className={`${isUstSol ? 'border-l-3 pl-2' : 'border-r-3 pr-2'} border-gri-v2`}>
        {resim ? (
          <Resim src={resim} width={60} style={{ width: 60, height: 60 }} contentFit="cover" />
        ) : (
          <Kap
            className={`rounded-3 ph-3 pv-2 max-w-60 ${benimMi ? 'bg-mavi' : 'bg-button-selected'}`}
          >
            <Yazi tekSatir fontSize={14} color={benimMi ? 'beyaz-gunduz' : 'siyah'}>
              {kisalt(yazi, 40)}
            </Yazi>
          </Kap>
        )}
      </Kap>
    </Kap>
  );
}
